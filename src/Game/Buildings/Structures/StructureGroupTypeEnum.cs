/*
 * Sorts structures into groups; blueprints and several structure signals carry the value.
 */
namespace Quenvell.Game;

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
