/** The look of the partner's pages. */
export const styles = `
*{box-sizing:border-box}
body{margin:0;min-height:100vh;display:flex;flex-direction:column;font:15px/1.45 Roboto,Helvetica,Arial,sans-serif;color:#333;background:#f6f6f6;-webkit-text-size-adjust:100%}
a{color:inherit;text-decoration:none}
h1,h2,h3,p{margin:0}
h1{font-size:18px;line-height:1.3}
h2{font-size:16px;margin:24px 0 10px}
button,.button{display:flex;align-items:center;justify-content:center;width:100%;min-height:44px;padding:8px 16px;border:0;border-radius:22px;background:#e60014;color:#fff;font:inherit;font-weight:700;text-align:center;cursor:pointer}
.plain{background:#fff;color:#e60014;box-shadow:inset 0 0 0 1px #e60014}
.grey{color:#666;font-size:13px}
header{position:sticky;top:0;z-index:2;display:flex;align-items:center;gap:4px;min-height:56px;padding:6px 12px 6px 4px;background:#e60014;color:#fff}
header a{display:flex;align-items:center;justify-content:center;min-width:44px;height:44px}
header b:first-child{padding-left:12px}
header b{flex:1;min-width:0;font-size:16px;overflow:hidden;text-overflow:ellipsis;white-space:nowrap}
nav{display:flex;overflow-x:auto;background:#fff;border-bottom:1px solid #e8e8e8;scrollbar-width:none}
nav a{flex:1;min-height:44px;padding:12px 14px;text-align:center;font-weight:500;white-space:nowrap}
nav a[aria-current]{color:#e60014;box-shadow:inset 0 -2px #e60014}
main{flex:1;width:100%;max-width:640px;margin:0 auto;padding:16px 12px 24px}
.card{display:flex;align-items:center;gap:12px;margin-top:10px;padding:12px;border-radius:10px;background:#fff;box-shadow:0 0 5px rgba(112,112,112,.15)}
.card>div{flex:1;min-width:0}
.card img{width:60px;height:60px;border-radius:8px;flex:none}
.chips{display:flex;gap:8px;margin:14px -12px 0;padding:0 12px 4px;overflow-x:auto;scrollbar-width:none}
.chips a{padding:8px 14px;border-radius:20px;background:#fff;font-size:13px;font-weight:700;white-space:nowrap;box-shadow:inset 0 0 0 1px #ddd}
.chips a[aria-current]{background:#333;color:#fff;box-shadow:none}
.goods{display:grid;grid-template-columns:repeat(2,minmax(0,1fr));gap:10px}
.good{display:flex;flex-direction:column;padding:10px;border-radius:10px;background:#fff;box-shadow:0 0 5px rgba(112,112,112,.15)}
.good img{width:100%;max-width:120px;aspect-ratio:1;margin:0 auto}
.good h3{font-size:14px;font-weight:500;line-height:1.3}
.good strong{margin:6px 0 8px;font-size:16px}
.good .grey{flex:1}
.line{display:flex;gap:12px;padding:12px 0;border-bottom:1px solid #e8e8e8}
.line>:first-child{flex:1;min-width:0}
.total{display:flex;justify-content:space-between;margin:16px 0;font-size:18px;font-weight:700}
.note{padding:12px;border-radius:10px;background:#fff6dd}
.bar{position:sticky;bottom:0;padding:10px 12px;background:rgba(255,255,255,.95);box-shadow:0 -2px 6px rgba(0,0,0,.08)}
.bar[hidden]{display:none}
.bar a{justify-content:space-between;max-width:640px;margin:0 auto}
input{width:100%;height:44px;padding:0 12px;border:1px solid #ccc;border-radius:8px;background:#fff;font:inherit;font-size:16px}
form.ask{display:flex;gap:8px;margin-top:10px}
form.ask button{width:auto}
details{margin-top:10px;padding:12px;border-radius:10px;background:#fff}
summary{min-height:24px;font-weight:700;cursor:pointer}
details p{margin-top:8px}
.stack{display:grid;gap:10px;margin-top:12px}
.middle{padding:32px 12px;text-align:center}
.middle img{width:96px}
#footer{display:flex;flex-wrap:wrap;justify-content:center;gap:4px 18px;padding:16px;background:#333;color:#ddd;font-size:13px}
#footer a{padding:8px 0}
#told{position:fixed;left:50%;top:66px;width:max-content;z-index:3;max-width:90%;padding:10px 16px;border-radius:20px;background:#333;color:#fff;font-size:14px;transform:translateX(-50%)}
#told:empty{display:none}
`
