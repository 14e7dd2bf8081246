namespace Quenvell.Game;

/// <summary>Calculates how much health a field would cost the player.</summary>
public sealed class FieldDanger(
    NearestFields nearest, GravitonMediator gravitons, PlayerStorageManager storage, DamageConfigurationSO configuration)
{
    /// <summary>Damage from everything that the player would carry away. Returns 0 for places that aren't fields.</summary>
    public int Count(MissionPlace place) => nearest.At(place) is { } field
        ? Math.Min(CountCatch(field), storage.FreeSpace) * HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(place.Layer, field.FieldType)
            .Max(DamageBy)
        : 0;

    /// <summary>Damage to a player who catches all that the gluon field makes at once.</summary>
    public int CountLoad(MagneticField field) => field.Products.Sum(DamageBy) * gravitons.CountYield(field.HotSpot);

    private int CountCatch(HotSpotData field) =>
        gravitons.GetGravitonOn(field.OwnerUID) is { HasConveyorBelt: false } graviton ? graviton.CountStored() : field.ParticlesRemainToCollect;

    private int DamageBy(ResourceTypeEnum particle) => configuration.ParticleDamageData.GetValueOrDefault(particle).Damage;
}
