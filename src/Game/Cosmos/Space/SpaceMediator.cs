namespace Quenvell.Game;

/// <summary>What others may ask about the space layer.</summary>
public sealed class SpaceMediator(Lazy<SpaceManager> space, Lazy<GalaxySectorController> sectors, Lazy<SolarSystemController> systems)
{
    /// <summary>The player has come to another tile.</summary>
    public void UpdateSpaceLayer(Vector2Int tilePosition) => space.Value.UpdateView(tilePosition);

    public SpaceViewTypeEnum GetCurrentSpaceViewType() => space.Value.CurrentSpaceViewType;

    public string? GetCurrentGalaxySector() => sectors.Value.CurrentGalaxySector;

    /// <summary>Null when none is shown.</summary>
    public string? GetCurrentSolarSystem() => systems.Value.CurrentSolarSystem;

    public GalaxySectorData? GetCurrentGalaxySectorData() => GetCurrentGalaxySector() is { } sector ? sectors.Value.GetDataFromSave(sector) : null;
}
