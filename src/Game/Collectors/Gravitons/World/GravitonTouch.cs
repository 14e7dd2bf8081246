namespace Quenvell.Game.ECS;

/// <summary>
/// Decides when a graviton gives the player what it has: as soon as the ring around the pilot touches the particles that circle the graviton, and during a visit
/// to its field. What hurts the player stays there until they fly over the graviton.
/// </summary>
public sealed class GravitonTouch(VisitedField visited, CollectionReach ring, HotSpotGetterManager fields, DamageConfigurationSO dangers)
{
    private readonly Predicate<ResourceTypeEnum> _hurts = dangers.ParticleDamageData.ContainsKey;

    public bool IsAt(in GravitonComponentData graviton, Vector3 place, Vector3 player)
    {
        if (visited.Current?.OwnerUID == graviton.Graviton.ParentUID) return true;
        var ofParticles = graviton.Reach / 2;
        var distance = Vector3.Distance(place.Flat(), player);
        return distance < ofParticles || (distance < ofParticles + ring.Radius && !Hurts(graviton.Graviton));
    }

    private bool Hurts(GravitonData graviton) => Array.Exists(
        HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(graviton.ActiveLayer, fields.GetHotSpotFieldTypeEnum(graviton.ParentUID)),
        _hurts);
}
