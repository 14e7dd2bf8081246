namespace Quenvell.Game.ECS;

/// <summary>What a particle is to the graviton that holds it.</summary>
public enum HeldParticleKindEnum
{
    OfOwnField,
    OfOtherField,

    /// <summary>Belongs to no field. It is never taken in.</summary>
    Free,
}
