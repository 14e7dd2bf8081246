namespace Quenvell.Game;

/// <summary>Calculates how much health a field would cost the player.</summary>
public sealed class FieldDanger(NearestFields nearest, PlayerStorageManager storage, DamageConfigurationSO configuration)
{
    /// <summary>Damage from everything that the player would carry away. Returns 0 for places that aren't fields, and for visits without collecting.</summary>
    public int Count(MissionPlace place) => place.Rest is null && nearest.At(place) is { ParticlesRemainToCollect: > 0 and var particles } field
        ? Math.Min(particles, storage.FreeSpace) * HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(place.Layer, field.FieldType)
            .Max(resource => configuration.ParticleDamageData.GetValueOrDefault(resource).Damage)
        : 0;
}
