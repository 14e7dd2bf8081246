namespace Quenvell.Game;

public sealed class StarburstRegionMediator(Lazy<StarburstRegionManager> regions)
{
    /// <summary>Returns the list itself, not a copy.</summary>
    public List<StarburstRegionData> GetDataFromSave() => regions.Value.GetDataFromSave();

    public StarburstRegionData? GetDataFromSave(string uid) => regions.Value.GetDataFromSave(uid);
}
