namespace Quenvell.Game;

/// <summary>The groups of structures.</summary>
public enum StructureGroupTypeEnum
{
    None = 0,
    Star = 1,
    Graviton = 2,
    Galaxy = 3,
    ConveyorBelt = 4,
    Quantum = 5,
    SuperNovaRemnant = 6,
    Planet = 7,
}
