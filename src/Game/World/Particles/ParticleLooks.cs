namespace Quenvell.Game;

/// <summary>The looks of all particles, from content/Particles/ParticleLooks.json.</summary>
public sealed class ParticleLooks
{
    public const string Key = "Particles/ParticleLooks";

    public Dictionary<ParticleTypeEnum, ParticleLook> Kinds { get; init; } = [];
}
