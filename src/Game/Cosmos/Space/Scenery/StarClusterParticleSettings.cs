namespace Quenvell.Data;

/// <summary>How stars appear, drift and go out in a cluster. Positions and velocities are relative to its radius.</summary>
public sealed record StarClusterParticleSettings : IConfigurationAsset
{
    /// <summary>Seconds that have already passed in the cluster when it is first seen.</summary>
    public float PrebakeDuration { get; init; }

    /// <summary>Greatest number of stars. When it is reached, a new star replaces the oldest.</summary>
    public int BufferSize { get; init; }

    /// <summary>Stars per second.</summary>
    public float SpawnRate { get; init; }

    public float MinParticleSize { get; init; }
    public float MaxParticleSize { get; init; }

    /// <summary>Seconds. A star with 0 never goes out.</summary>
    public float MinParticleLife { get; init; }

    public float MaxParticleLife { get; init; }
    public Vector3 MinStartPosition { get; init; }
    public Vector3 MaxStartPosition { get; init; }
    public Vector3 MinStartVelocity { get; init; }
    public Vector3 MaxStartVelocity { get; init; }
}
