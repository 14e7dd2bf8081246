namespace Quenvell.Game;

/// <summary>The fields nearest to the player, for missions that lead to them.</summary>
public sealed class FieldPlaces(HotSpotGetterManager fields, FieldAutomation automation, PlayerManager player)
{
    /// <summary>So near to another field the player may as well stay there.</summary>
    private const float Nearness = 20;

    /// <summary>Where the player is on his way to. It goes before nearer fields as long as it serves, but for one that he is at.</summary>
    public MissionPlace? Destination { get; set; }

    /// <summary>In a layer that the player has not seen yet it is enough to go there.</summary>
    public MissionPlace? Find(LayerTypeEnum layer, HotSpotFieldTypeEnum kind) => Find(layer, field => field.FieldType == kind) ?? new MissionPlace(layer, default);

    /// <summary>One that has no such helper yet; of any kind unless it is said.</summary>
    public MissionPlace? FindFree(StructureTypeEnum helper, HotSpotFieldTypeEnum kind = HotSpotFieldTypeEnum.None) => automation.IsUnlocked(helper)
        ? Find(LayerTypeEnum.QGP, field => (kind == HotSpotFieldTypeEnum.None || field.FieldType == kind) && automation.CanBuild(helper, field))
        : null;

    /// <summary>One that yields the resource.</summary>
    public MissionPlace? FindSource(ResourceTypeEnum resource)
    {
        foreach (var layer in (LayerTypeEnum[])[LayerTypeEnum.QGP, LayerTypeEnum.Atom])
        {
            foreach (var kind in (HotSpotFieldTypeEnum[])[HotSpotFieldTypeEnum.Gravity, HotSpotFieldTypeEnum.Magnetic])
                if (HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(layer, kind).Contains(resource)) return Find(layer, kind);
        }

        return null;
    }

    private MissionPlace? Find(LayerTypeEnum layer, Func<HotSpotData, bool> isMeant)
    {
        var here = player.GetPlayerPosition() ?? default;
        return fields.GetAllHotSpotsOnLayer(layer).Where(isMeant)
            .MinBy(field => new MissionPlace(layer, field.Place) == Destination ? Nearness * Nearness : Vector3.DistanceSquared(field.Place, here)) is { } nearest
            ? new MissionPlace(layer, nearest.Place)
            : null;
    }
}
