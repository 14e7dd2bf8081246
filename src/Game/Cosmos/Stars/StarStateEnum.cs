namespace Quenvell.Game;

/// <summary>The states of a star, in their order. The values are saved.</summary>
public enum StarStateEnum
{
    None = 0,
    Build = 1,
    Life = 2,
    Explosion = 3,
    StarCore = 4,
    SupernovaRemnant = 5,
    SupernovaRemnantComplete = 6,
}
