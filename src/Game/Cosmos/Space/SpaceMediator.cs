namespace Quenvell.Game;

public sealed class SpaceMediator(Lazy<SpaceManager> space, Lazy<GalaxySectorController> sectors, Lazy<SolarSystemController> systems)
{
    /// <summary>Call this when the player has come to another tile.</summary>
    public void UpdateSpaceLayer(Vector2Int tilePosition) => space.Value.UpdateView(tilePosition);

    public SpaceViewTypeEnum GetCurrentSpaceViewType() => space.Value.CurrentSpaceViewType;

    public string? GetCurrentGalaxySector() => sectors.Value.CurrentGalaxySector;

    /// <summary>Null while no solar system is shown.</summary>
    public string? GetCurrentSolarSystem() => systems.Value.CurrentSolarSystem;
}
