namespace Quenvell.Game;

/// <summary>Answers questions about hot spots for other features.</summary>
public sealed class HotSpotGetterManager(GenericFieldsManager fields)
{
    public List<HotSpotData> GetAllHotSpotsOnLayer(LayerTypeEnum layer) => [.. fields.GetHotSpots(layer)];

    /// <param name="radius">Distance from the middle of the layer in world units.</param>
    public List<HotSpotData> GetAllHotSpotsOnLayerInRadius(LayerTypeEnum layer, float radius) =>
        [.. fields.GetHotSpots(layer).Where(hotSpot => hotSpot.WorldPosition.Length() < radius)];

    /// <summary>Returns <see cref="HotSpotFieldTypeEnum.None"/> if there is no such hot spot.</summary>
    public HotSpotFieldTypeEnum GetHotSpotFieldTypeEnum(string uid) => GetHotSpotFieldByUID(uid)?.FieldType ?? HotSpotFieldTypeEnum.None;

    public HotSpotData? GetHotSpotFieldByUID(string uid) => fields.GetHotSpotDataByGUID(uid).HotSpot;
}
