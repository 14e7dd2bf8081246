namespace Quenvell.Game;

/// <summary>Where a graviton can be placed: over each field that has none. The player looks for one by flying over the ground.</summary>
public sealed class StructurePlacement(
    HotSpotGetterManager fields, FieldAutomation automation, GameECSViewsManager views, CameraComponentData camera, PlayerManager player)
{
    private const StructureTypeEnum Structure = StructureTypeEnum.Graviton;

    /// <summary>The player is looking for a place.</summary>
    public bool IsRunning { get; set; }

    public bool IsUnlocked => automation.IsUnlocked(Structure);

    public bool HasFields => Fields.Any();

    public bool HasRoom => FreeFields.Any();

    /// <summary>There is a field, whether it has one or not.</summary>
    public bool IsOverField => Nearest is not null;

    /// <summary>Where it would stand: over the field that the player has come to, free or not, or else where he is.</summary>
    public Vector3 Place => Nearest?.Place ?? PlayerPlace;

    public IEnumerable<HotSpotData> FreeFields => Fields.Where(spot => !automation.IsBuilt(Structure, spot));

    private IEnumerable<HotSpotData> Fields => fields.GetAllHotSpotsOnLayer(views.CurrentLayerType);

    /// <summary>On the ground under him, as one sees it.</summary>
    private Vector3 PlayerPlace => (player.GetPlayerPosition() + FieldSpawner.SeenBeyond ?? camera.CameraCenterPosition) with { Y = 0 };

    private HotSpotData? Nearest
    {
        get
        {
            var place = PlayerPlace;
            return Fields.Where(spot => Vector3.Distance(spot.Place, place) < spot.Radius + FieldSpawner.Surroundings)
                .MinBy(spot => Vector3.Distance(spot.Place, place));
        }
    }

    /// <summary>
    /// The field that the player has come to, as far as it serves him at other times, if it is free. Where several overlap the nearest counts.
    /// </summary>
    public HotSpotData? FindField() => Nearest is { } field && !automation.IsBuilt(Structure, field) ? field : null;

    public Dictionary<ResourceTypeEnum, int> GetPrice(HotSpotData field) => automation.GetPrice(Structure, field);

    /// <summary>Charges the price and builds, or does neither.</summary>
    public bool Build(HotSpotData field) => automation.Build(Structure, field);
}
