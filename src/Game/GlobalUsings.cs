global using Quenvell.Data;
global using Quenvell.Game;
global using Quenvell.UI;
