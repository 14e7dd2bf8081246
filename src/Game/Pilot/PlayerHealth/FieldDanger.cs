namespace Quenvell.Game;

/// <summary>Calculates how much health a field would cost the player.</summary>
public sealed class FieldDanger(
    NearestFields nearest, GravitonMediator gravitons, PlayerStorageManager storage, DamageConfigurationSO configuration)
{
    /// <summary>
    /// Damage from everything that the player would carry away. Returns 0 for places that aren't fields. A player who rests beside a field catches only what
    /// its graviton gives them.
    /// </summary>
    public int Count(MissionPlace place)
    {
        if (nearest.At(place) is not { } field || (place.Rest is not null && gravitons.GetGravitonOn(field.OwnerUID) is null)) return 0;
        var particles = HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(place.Layer, field.FieldType);
        return Math.Min(gravitons.CountCatch(field), storage.FreeSpace) * particles.Max(DamageBy);
    }

    /// <summary>Damage to a player who catches all that the gluon field makes at once.</summary>
    public int CountLoad(MagneticField field)
    {
        var damage = 0;
        foreach (var product in field.Products) damage += DamageBy(product);
        return damage * field.HotSpot.ParticlesCapacity;
    }

    private int DamageBy(ResourceTypeEnum particle) => configuration.ParticleDamageData.GetValueOrDefault(particle).Damage;
}
