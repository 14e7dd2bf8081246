namespace Quenvell.Game;

/// <summary>What others may ask about hot spots.</summary>
public sealed class HotSpotGetterManager(GenericFieldsManager fields)
{
    public List<HotSpotData> GetAllHotSpotsOnLayer(LayerTypeEnum layer) => [.. fields.GetHotSpots(layer)];

    /// <param name="layer">The layer.</param>
    /// <param name="radius">From its middle, in world units.</param>
    public List<HotSpotData> GetAllHotSpotsOnLayerInRadius(LayerTypeEnum layer, float radius) =>
        [.. fields.GetHotSpots(layer).Where(hotSpot => hotSpot.WorldPosition.Length() < radius)];

    /// <summary>None if there is no such hot spot.</summary>
    public HotSpotFieldTypeEnum GetHotSpotFieldTypeEnum(string uid) => GetHotSpotFieldByUID(uid)?.FieldType ?? HotSpotFieldTypeEnum.None;

    public HotSpotData? GetHotSpotFieldByUID(string uid) => fields.GetHotSpotDataByGUID(uid).HotSpot;
}
