global using Corvamere.Engine;
global using System.Numerics;
