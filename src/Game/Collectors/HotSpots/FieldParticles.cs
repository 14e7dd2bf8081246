namespace Quenvell.Game;

/// <summary>Counts what is left in fields while their particles are collected. An empty field begins to refill, or waits for supplies.</summary>
public sealed class FieldParticles(
    GenericFieldsManager fields, GravityFieldsManager gravityFields, MagneticFieldsManager gluonFields, World world) : IParticleOwner
{
    private readonly Query _particles = world.Query<HotSpotParticleComponentData, ParticleComponentData>();
    private bool _isChanged;

    /// <summary>Returns how many particles of this kind are left in a field near the player.</summary>
    public int Count(string field, ResourceTypeEnum resource)
    {
        var count = 0;
        foreach (var (owned, particle) in _particles.Each<HotSpotParticleComponentData, ParticleComponentData>())
            if (particle.ResourceType == resource && owned.OwnerUID == field) count++;

        return count;
    }

    public void NoteCollected(Entity particle)
    {
        if (!world.TryGet<HotSpotParticleComponentData>(particle, out var owned)) return;
        if (fields.GetHotSpotDataByGUID(owned.OwnerUID).HotSpot is not { ParticlesRemainToCollect: > 0 } field) return;
        _isChanged = true;
        if (--field.ParticlesRemainToCollect > 0) return;
        if (field.FieldType == HotSpotFieldTypeEnum.Gravity) gravityFields.BeginRespawn(field);
        else gluonFields.AwaitSupplies(field);
    }

    public void ReportCollected()
    {
        if (_isChanged) fields.SaveFields();
        _isChanged = false;
    }
}
