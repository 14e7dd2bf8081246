global using Corvamere.Utils;
global using Quenvell.Data;
global using Quenvell.Game;
global using Quenvell.MemoryGame;
global using Quenvell.Models.Enums;
global using Quenvell.Models.Enums.UI;
global using Quenvell.UI;
