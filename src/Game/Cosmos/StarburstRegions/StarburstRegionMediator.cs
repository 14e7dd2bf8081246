namespace Quenvell.Game;

/// <summary>What others may ask about starburst regions.</summary>
public sealed class StarburstRegionMediator(Lazy<StarburstRegionManager> regions)
{
    /// <summary>The live list.</summary>
    public List<StarburstRegionData> GetDataFromSave() => regions.Value.GetDataFromSave();

    public StarburstRegionData? GetDataFromSave(string uid) => regions.Value.GetDataFromSave(uid);
}
