namespace Quenvell.Game;

/// <summary>What others may ask about starburst regions.</summary>
public sealed class StarburstRegionMediator
{
    public Func<List<StarburstRegionData>?>? DataListFromSaveRequested { get; set; }

    public Func<string, StarburstRegionData?>? DataFromSaveRequested { get; set; }

    /// <summary>The live list.</summary>
    public List<StarburstRegionData>? GetDataFromSave() => DataListFromSaveRequested?.Invoke();

    public StarburstRegionData? GetDataFromSave(string uid) => DataFromSaveRequested?.Invoke(uid);
}
