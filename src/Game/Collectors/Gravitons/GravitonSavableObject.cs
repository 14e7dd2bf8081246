namespace Quenvell.Game;

/// <summary>Saves the gravitons of all layers, in the order in which they were built.</summary>
public abstract class GravitonSavableObject(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Structures, SaveKeysEnum.GravitonManager)
{
    [SaveField] private List<GravitonData> _gravitonDataList = [];

    public IReadOnlyList<GravitonData> GravitonDataList => _gravitonDataList;

    public List<GravitonData> GetGravitonDataListByLayer(LayerTypeEnum layer)
    {
        var found = new List<GravitonData>(_gravitonDataList.Count);
        foreach (var graviton in _gravitonDataList) if (graviton.ActiveLayer == layer) found.Add(graviton);
        return found;
    }

    public GravitonData? GetGravitonDataByGUID(string guid) => _gravitonDataList.Find(guid, static (graviton, guid) => graviton.UID == guid);

    /// <summary>Returns the graviton on this field, or null. A field has at most one graviton.</summary>
    public GravitonData? GetGravitonDataByParentGUID(string guid) => _gravitonDataList.Find(guid, static (graviton, guid) => graviton.ParentUID == guid);

    protected void AddGraviton(GravitonData graviton)
    {
        _gravitonDataList.Add(graviton);
        SaveFields(forceImmediateWrite: true);
    }
}
