namespace Quenvell.Game.ECS;

/// <summary>Takes free particles out of the world for whoever collects them, and tells the owners of the particles.</summary>
public sealed class ParticleCollector(World world, ParticleCollectAnimation animation, IEnumerable<IParticleOwner> owners)
{
    private readonly Commands _taking = new(world);
    private readonly IParticleOwner[] _owners = [.. owners];

    /// <summary>Collects a free particle and starts its flight. Returns false if it was already collected.</summary>
    /// <param name="target">End of the flight, or null for the player.</param>
    /// <param name="isSilent">Whether the owner of the particle isn't told, for example because it collects the particle itself.</param>
    public bool Collect(Entity particle, Vector3? target = null, bool isSilent = false)
    {
        if (!world.Has<ParticleComponentData>(particle)) return false;
        foreach (var owner in isSilent ? [] : _owners) owner.NoteCollected(particle);
        _taking.Remove<ParticleComponentData>(particle);
        _taking.Remove<TileOwnerComponentData>(particle);
        _taking.Remove<ProximityCircle>(particle);
        _taking.Remove<Velocity>(particle);
        _taking.Remove<Body>(particle);
        _taking.Add(particle, animation.Flight(world.Get<Transform>(particle).Position, target));
        _taking.Play();
        return true;
    }

    /// <summary>Tells the owners that all particles of this time are collected. Must be called before the player is paid for them.</summary>
    public void ReportCollected()
    {
        foreach (var owner in _owners) owner.ReportCollected();
    }
}
