namespace Quenvell.Game;

/// <summary>Knows which part of space the player sees: a whole sector from above, or one solar system.</summary>
public sealed class SpaceMediator(Lazy<SpaceManager> space, GalaxySectorController sectors, Lazy<SolarSystemController> systems)
{
    public bool IsOverSector => GetCurrentSpaceViewType() == SpaceViewTypeEnum.GalaxySector;

    public bool IsInSystem => GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem;

    /// <summary>The star whose solar system is shown, or null.</summary>
    public StarData? ShownStar => systems.Value.ShownStar;

    /// <summary>Call this when the player has come to another tile.</summary>
    public void UpdateSpaceLayer(Vector2Int tilePosition) => space.Value.UpdateView(tilePosition);

    public SpaceViewTypeEnum GetCurrentSpaceViewType() => space.Value.CurrentSpaceViewType;

    public string? GetCurrentGalaxySector() => sectors.CurrentGalaxySector;

    /// <summary>Id of the star whose solar system is shown, already while the camera still moves there. Otherwise null.</summary>
    public string? GetCurrentSolarSystem() => systems.Value.CurrentSolarSystem;
}
