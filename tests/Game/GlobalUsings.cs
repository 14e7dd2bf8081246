global using System.Numerics;
global using Corvamere.Engine;
global using Corvamere.Utils;
global using Microsoft.Extensions.Logging;
global using Quenvell.Data;
global using Quenvell.Game;
global using Quenvell.Game.ECS;
global using Xunit;
