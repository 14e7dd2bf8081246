namespace Quenvell.Game;

/// <summary>Finds the place for a new graviton while the player flies over the ground. Each field has room for one.</summary>
public sealed class StructurePlacement(
    HotSpotGetterManager fields, FieldAutomation automation, GameECSViewsManager views, CameraComponentData camera, PlayerManager player)
{
    private const StructureTypeEnum Structure = StructureTypeEnum.Graviton;

    /// <summary>Whether the player is looking for a place.</summary>
    public bool IsRunning { get; set; }

    public bool IsUnlocked => automation.IsUnlocked(Structure);

    public bool HasFields => Fields.Any();

    public bool HasRoom => FreeFields.Any();

    /// <summary>Whether the player is at a field, with or without a graviton.</summary>
    public bool IsOverField => Nearest is not null;

    /// <summary>The middle of the field that the player is at, even if it isn't free. Without a field, the place of the player.</summary>
    public Vector3 Place => Nearest?.Place ?? PlayerPlace;

    public IEnumerable<HotSpotData> FreeFields => Fields.Where(spot => !automation.IsBuilt(Structure, spot));

    private IEnumerable<HotSpotData> Fields => fields.GetPlayableHotSpots(views.CurrentLayerType);

    /// <summary>The point on the ground that appears below the pilot.</summary>
    private Vector3 PlayerPlace => (player.GetPlayerPosition() + FieldSpawner.SeenBeyond ?? camera.CameraCenterPosition).Flat();

    private HotSpotData? Nearest
    {
        get
        {
            var place = PlayerPlace;
            return Fields.Where(spot => Vector3.Distance(spot.Place, place) < spot.Radius + FieldSpawner.Surroundings)
                .MinBy(spot => Vector3.Distance(spot.Place, place));
        }
    }

    /// <summary>Returns the field that the player is at if it has no graviton, otherwise null. If fields overlap, the nearest one counts.</summary>
    public HotSpotData? FindField() => Nearest is { } field && !automation.IsBuilt(Structure, field) ? field : null;

    public HotSpotData? FindNearestFree()
    {
        var place = PlayerPlace;
        return FreeFields.MinBy(spot => Vector3.Distance(spot.Place, place));
    }

    public Dictionary<ResourceTypeEnum, int> GetPrice(HotSpotData field) => automation.GetPrice(Structure, field);

    /// <summary>Returns false and charges nothing if the graviton can't be built or paid for.</summary>
    public bool TryBuild(HotSpotData field) => automation.TryBuild(Structure, field);
}
