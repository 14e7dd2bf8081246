namespace Quenvell.Game;

/// <summary>What a kind of particle looks like.</summary>
public sealed class ParticleLook
{
    /// <summary>Key of the material that draws its body.</summary>
    public required string Material { get; init; }

    /// <summary>As #RRGGBB. Its light on the ground has it too.</summary>
    public required string Colour { get; init; }

    /// <summary>The colour towards which it changes from drift to drift, if it does.</summary>
    public string? FarColour { get; init; }

    /// <summary>In units of the world.</summary>
    public float Radius { get; init; } = 1;

    /// <summary>How strongly it shines around itself.</summary>
    public float Glow { get; init; } = 0.32f;

    /// <summary>How strongly it lights the ground. What gathers in one colour needs little, or a swarm of it is a white blot.</summary>
    public float Pool { get; init; } = 0.13f;

    /// <summary>Balls in the nucleus of a light atom.</summary>
    public int Nucleus { get; init; }

    /// <summary>Gluons run between particles with this mark.</summary>
    public bool HasGluons { get; init; }
}
