namespace Quenvell.Game;

public sealed class ParticleLook
{
    /// <summary>Key of the material that draws the particle.</summary>
    public required string Material { get; init; }

    /// <summary>Colour as #RRGGBB, also of the light on the ground.</summary>
    public required string Colour { get; init; }

    /// <summary>Second colour for particles whose colour depends on the place, or null.</summary>
    public string? FarColour { get; init; }

    /// <summary>Radius in world units.</summary>
    public float Radius { get; init; } = 1;

    /// <summary>Strength of the glow around the particle.</summary>
    public float Glow { get; init; } = 0.32f;

    /// <summary>Strength of the light on the ground. Particles that gather in one colour need less, or their light adds up to white.</summary>
    public float Pool { get; init; } = 0.13f;

    /// <summary>Number of balls in the nucleus of a light atom, or 0.</summary>
    public int Nucleus { get; init; }

    /// <summary>Length of the tail behind a moving particle, as a multiple of its radius.</summary>
    public float Tail { get; init; }

    /// <summary>Whether gluons connect this kind of particle with others.</summary>
    public bool HasGluons { get; init; }
}
