namespace Quenvell.Game;

/// <summary>Answers questions about hot spots for other features.</summary>
public sealed class HotSpotGetterManager(GenericFieldsManager fields)
{
    public List<HotSpotData> GetAllHotSpotsOnLayer(LayerTypeEnum layer) =>
        [.. fields.GetHotSpots(layer)];

    /// <summary>Returns the hot spots inside the playable area. Others are known before the area reaches them.</summary>
    public List<HotSpotData> GetPlayableHotSpots(LayerTypeEnum layer) =>
        [.. fields.GetHotSpots(layer).Where(hotSpot => fields.IsPlayable(hotSpot.TilePosition))];

    /// <summary>Returns <see cref="HotSpotFieldTypeEnum.None"/> if there is no such hot spot.</summary>
    public HotSpotFieldTypeEnum GetHotSpotFieldTypeEnum(string uid) => GetHotSpotFieldByUID(uid)?.FieldType ?? HotSpotFieldTypeEnum.None;

    public HotSpotData? GetHotSpotFieldByUID(string uid) => fields.GetHotSpotDataByGUID(uid).HotSpot;
}
