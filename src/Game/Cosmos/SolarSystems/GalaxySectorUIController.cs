namespace Quenvell.UI;

/// <summary>Labels the stars and star sites of the sector. From far away only the nearest site has a label, since the labels would lie on each other.</summary>
public sealed class GalaxySectorUIController : WidgetComponent
{
    [Content] private readonly ItemList _labels = null!;

    private GalaxySectorController _sector = null!;
    private StarSites _sites = null!;
    private WindowsModel _windows = null!;
    private PlayerHolds _holds = null!;
    private CameraManager _camera = null!;
    private PlayerManager _player = null!;
    private StructureData[]? _shown;

    public void Init(
        GalaxySectorController sector, StarSites sites, WindowsModel windows, PlayerHolds holds, CameraManager camera, PlayerManager player) =>
        (_sector, _sites, _windows, _holds, _camera, _player) = (sector, sites, windows, holds, camera, player);

    protected override void Updated()
    {
        Widget.Alpha = _windows.CoversWorld || _holds.IsHeld(PlayerHoldEnum.Labels) ? 0 : 1;
        if (_shown != _sector.Labels)
        {
            _shown = _sector.Labels;
            _labels.Show<SimplifiedSolarSystemDiegeticController, StructureData>(_shown, static (label, structure) => label.InitDiegetic(structure));
        }

        if (_shown.Length == 0) return;
        var multiplier = _sites.CostMultiplier;
        var only = _camera.IsFarAway ? FindNearestSite(_shown) : null;
        for (var i = 0; i < _shown.Length; i++)
            _labels.Object.Children[i].Get<SimplifiedSolarSystemDiegeticController>()!.Refresh(multiplier, only is null || only == _shown[i]);
    }

    private StructureData? FindNearestSite(StructureData[] structures)
    {
        var (nearest, least) = ((StructureData?)null, float.PositiveInfinity);
        var player = _player.GetPlayerPosition() ?? default;
        foreach (var structure in structures)
            if (!structure.IsFinished && Vector3.Distance(structure.WorldPosition, player) is var way && way < least) (nearest, least) = (structure, way);

        return nearest;
    }
}
