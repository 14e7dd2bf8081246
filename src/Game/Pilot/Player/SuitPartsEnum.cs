namespace Quenvell.Data;

/// <summary>What the astronaut's suit is made of.</summary>
[Flags]
public enum SuitPartsEnum
{
    None = 0,
    Helmet = 1,
    Jacket = 2,
    LeftSleeve = 4,
    RightSleeve = 8,
    LeftBoot = 16,
    RightBoot = 32,
}
