/*
 * Renders the workbench into the page's element with the id `workbench`.
 */
import { createRoot } from 'react-dom/client'
import { Workbench } from './Workbench'

createRoot(document.getElementById('workbench')!).render(<Workbench />)
