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
    public bool IsOverField => Find(Fields) is not null;

    /// <summary>The middle of the picture.</summary>
    public Vector3 Centre => camera.CameraCenterPosition with { Y = 0 };

    private IEnumerable<HotSpotData> Fields => fields.GetAllHotSpotsOnLayer(views.CurrentLayerType);

    private IEnumerable<HotSpotData> FreeFields => Fields.Where(spot => !automation.IsBuilt(Structure, spot));

    /// <summary>The free field that the player is over, or that is in the middle of the picture. Where several overlap the nearest counts.</summary>
    public HotSpotData? FindField() => Find(FreeFields);

    public Dictionary<ResourceTypeEnum, int> GetPrice(HotSpotData field) => automation.GetPrice(Structure, field);

    /// <summary>Charges the price and builds, or does neither.</summary>
    public bool Build(HotSpotData field) => automation.Build(Structure, field);

    private HotSpotData? Find(IEnumerable<HotSpotData> among)
    {
        return (player.GetPlayerPosition() is { } pilot ? At(pilot with { Y = 0 }) : null) ?? At(Centre);

        HotSpotData? At(Vector3 place) =>
            among.Where(field => Vector3.Distance(field.Place, place) < field.Radius).MinBy(field => Vector3.Distance(field.Place, place));
    }
}
