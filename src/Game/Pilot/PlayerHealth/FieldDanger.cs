namespace Quenvell.Game;

/// <summary>Knows what a field would cost the player's health.</summary>
public sealed class FieldDanger(NearestFields nearest, PlayerStorageManager storage, DamageConfigurationSO configuration)
{
    /// <summary>For all that he would take along from there. Nothing at any other place, and nothing where he only tends the field.</summary>
    public int Count(MissionPlace place) => place.Rest is null && nearest.At(place) is { ParticlesRemainToCollect: > 0 and var particles } field
        ? Math.Min(particles, storage.FreeSpace) * HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(place.Layer, field.FieldType)
            .Max(resource => configuration.ParticleDamageData.GetValueOrDefault(resource).Damage)
        : 0;
}
