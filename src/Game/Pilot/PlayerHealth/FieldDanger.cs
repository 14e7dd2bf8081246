namespace Quenvell.Game;

/// <summary>Knows what a field would cost the player's health.</summary>
public sealed class FieldDanger(NearestFields nearest, DamageConfigurationSO configuration)
{
    /// <summary>For all that waits there. Nothing at any other place.</summary>
    public int Count(MissionPlace place) => nearest.At(place) is { ParticlesRemainToCollect: > 0 and var particles } field
        ? particles * HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(place.Layer, field.FieldType)
            .Max(resource => configuration.ParticleDamageData.GetValueOrDefault(resource).Damage)
        : 0;
}
