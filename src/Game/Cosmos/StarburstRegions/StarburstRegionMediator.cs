namespace Quenvell.Game;

public sealed class StarburstRegionMediator(StarburstRegionManager regions)
{
    /// <summary>Returns the list itself, not a copy.</summary>
    public List<StarburstRegionData> GetDataFromSave() => regions.GetDataFromSave();

    public StarburstRegionData? GetDataFromSave(string uid) => regions.GetDataFromSave(uid);
}
