namespace Quenvell.Game;

/// <summary>What others may ask about the space layer.</summary>
public sealed class SpaceMediator
{
    public Action<Vector2Int>? SpaceViewUpdated { get; set; }

    public Func<SpaceViewTypeEnum>? CurrentSpaceViewTypeRequested { get; set; }

    public Func<string?>? CurrentGalaxySectorRequested { get; set; }

    public Func<string?>? CurrentSolarSystemRequested { get; set; }

    public Func<GalaxySectorData?>? CurrentGalaxySectorDataRequested { get; set; }

    /// <summary>The player has come to another tile.</summary>
    public void UpdateSpaceLayer(Vector2Int tilePosition) => SpaceViewUpdated?.Invoke(tilePosition);

    public SpaceViewTypeEnum? GetCurrentSpaceViewType() => CurrentSpaceViewTypeRequested?.Invoke();

    public string? GetCurrentGalaxySector() => CurrentGalaxySectorRequested?.Invoke();

    /// <summary>Null when none is shown.</summary>
    public string? GetCurrentSolarSystem() => CurrentSolarSystemRequested?.Invoke();

    public GalaxySectorData? GetCurrentGalaxySectorData() => CurrentGalaxySectorDataRequested?.Invoke();
}
