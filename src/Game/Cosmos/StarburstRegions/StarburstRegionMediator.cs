namespace Quenvell.Game;

/// <summary>What others may ask about starburst regions.</summary>
public sealed class StarburstRegionMediator
{
    public Func<StarburstRegionData?>? FirstStarburstRegionDataRequested { get; set; }

    public Func<StarburstRegionData?>? CurrentStarburstRegionRequested { get; set; }

    public Func<List<StarburstRegionData>?>? DataListFromSaveRequested { get; set; }

    public Func<string, StarburstRegionData?>? DataFromSaveRequested { get; set; }

    public Func<StarburstRegionsSO?>? StarburstRegionSettingsRequested { get; set; }

    public Action? StarburstRegionsReloadRequested { get; set; }

    public StarburstRegionData? GetFirstStarburstRegionData() => FirstStarburstRegionDataRequested?.Invoke();

    /// <summary>The one that the player is at.</summary>
    public StarburstRegionData? GetCurrentStarburstRegion() => CurrentStarburstRegionRequested?.Invoke();

    /// <summary>The live list.</summary>
    public List<StarburstRegionData>? GetDataFromSave() => DataListFromSaveRequested?.Invoke();

    public StarburstRegionData? GetDataFromSave(string uid) => DataFromSaveRequested?.Invoke(uid);

    public StarburstRegionsSO? GetStarburstRegionSettings() => StarburstRegionSettingsRequested?.Invoke();

    public void ReloadStarburstRegions() => StarburstRegionsReloadRequested?.Invoke();
}
