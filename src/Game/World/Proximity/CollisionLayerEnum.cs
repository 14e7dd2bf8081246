namespace Quenvell.Game;

/// <summary>Categories for collisions and proximity.</summary>
[Flags]
public enum CollisionLayerEnum : uint
{
    Boundaries = 1,
    Particle = 2,
    Star = 4,
    Graviton = 8,
    Interactable = 1073741824,
}
