namespace Quenvell.Game;

/// <summary>Saves the gravitons of all layers, in the order in which they were built.</summary>
public abstract class GravitonSavableObject(SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Structures, SaveKeysEnum.GravitonManager)
{
    private readonly Dictionary<string, GravitonData> _byId = [], _byField = [];
    [SaveField] private List<GravitonData> _gravitonDataList = [];
    private int _known;

    public IReadOnlyList<GravitonData> GravitonDataList => _gravitonDataList;

    public List<GravitonData> GetGravitonDataListByLayer(LayerTypeEnum layer)
    {
        var found = new List<GravitonData>(_gravitonDataList.Count);
        foreach (var graviton in _gravitonDataList) if (graviton.ActiveLayer == layer) found.Add(graviton);
        return found;
    }

    public GravitonData? GetGravitonDataByGUID(string guid) => Known(_byId).GetValueOrDefault(guid);

    /// <summary>Returns the graviton on this field, or null. A field has at most one graviton.</summary>
    public GravitonData? GetGravitonDataByParentGUID(string guid) => Known(_byField).GetValueOrDefault(guid);

    /// <summary>Gravitons are only ever added, after loading too.</summary>
    private Dictionary<string, GravitonData> Known(Dictionary<string, GravitonData> index)
    {
        for (; _known < _gravitonDataList.Count; _known++)
        {
            var graviton = _gravitonDataList[_known];
            _byId.TryAdd(graviton.UID, graviton);
            _byField.TryAdd(graviton.ParentUID, graviton);
        }

        return index;
    }

    protected void AddGraviton(GravitonData graviton)
    {
        _gravitonDataList.Add(graviton);
        SaveFields(forceImmediateWrite: true);
    }
}
