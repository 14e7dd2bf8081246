namespace Quenvell.Data;

/// <summary>How stars come, drift and go in a cluster. Lengths are parts of its radius.</summary>
public sealed record StarClusterParticleSettings : IConfigurationAsset
{
    /// <summary>So many seconds it has lived already when it is first seen.</summary>
    public float PrebakeDuration { get; init; }

    /// <summary>There are never more stars than that: the newest takes the place of the oldest.</summary>
    public int BufferSize { get; init; }

    /// <summary>Stars a second.</summary>
    public float SpawnRate { get; init; }

    public float MinParticleSize { get; init; }
    public float MaxParticleSize { get; init; }

    /// <summary>Seconds. A star with none lives for ever.</summary>
    public float MinParticleLife { get; init; }

    public float MaxParticleLife { get; init; }
    public Vector3 MinStartPosition { get; init; }
    public Vector3 MaxStartPosition { get; init; }
    public Vector3 MinStartVelocity { get; init; }
    public Vector3 MaxStartVelocity { get; init; }
}
