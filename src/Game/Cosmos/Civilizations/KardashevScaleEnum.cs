namespace Quenvell.Game;

/// <summary>The levels of a civilization. Each value is an index into <see cref="CivilizationSO.CivilizationElementDataArray"/>.</summary>
public enum KardashevScaleEnum
{
    None = -1,
    Type0 = 0,
    Type1 = 1,
    Type2 = 2,
    Type3 = 3,
    Type4 = 4,
    Type5 = 5,
}
