namespace Quenvell.UI;

/// <summary>Labels the stars and star sites of the sector. From far away, only the nearest site has a label.</summary>
public sealed class GalaxySectorUIController : WidgetComponent
{
    [Content] private readonly ItemList _labels = null!;

    private readonly List<SimplifiedSolarSystemDiegeticController> _stars = [];
    private GalaxySectorController _sector = null!;
    private StarSites _sites = null!;
    private WindowsModel _windows = null!;
    private PlayerHolds _holds = null!;
    private CameraManager _camera = null!;
    private World _world = null!;
    private StarNames _names = null!;
    private StarLabelPlaces _places = null!;
    private StructureData[] _shown = [];

    internal void Init(
        GalaxySectorController sector, StarSites sites, WindowsModel windows, PlayerHolds holds, CameraManager camera, World world, StarNames names,
        StarLabelPlaces places)
    {
        (_sector, _sites, _windows, _holds) = (sector, sites, windows, holds);
        (_camera, _world, _names, _places) = (camera, world, names, places);
    }

    protected override void Updated()
    {
        Widget.Alpha = _windows.CoversWorld || _holds.IsHeld(PlayerHoldEnum.Labels) ? 0 : 1;
        if (_shown != _sector.Labels) Show(_sector.Labels);
        var pointed = _names.Pointed;
        _names.Pointed = null;
        _names.Goal = null;
        if (_shown.Length == 0) return;
        var multiplier = _sites.CostMultiplier;
        var only = _camera.IsFarAway ? FindNearestSite(_shown) : null;
        for (var i = 0; i < _shown.Length; i++) _stars[i].Refresh(multiplier, only is null || only == _shown[i], _stars[i] == pointed);
        _names.Pointed = _places.Arrange(_stars);
    }

    private void Show(StructureData[] structures)
    {
        _shown = structures;
        _labels.Show<SimplifiedSolarSystemDiegeticController, StructureData>(structures, static (label, structure) => label.InitDiegetic(structure));
        _stars.Clear();
        foreach (var label in _labels.Object.Children.Take(structures.Length)) _stars.Add(label.Get<SimplifiedSolarSystemDiegeticController>()!);
    }

    private StructureData? FindNearestSite(StructureData[] structures)
    {
        var (nearest, least) = ((StructureData?)null, float.PositiveInfinity);
        var player = _world.FindPlayerPlace() ?? default;
        foreach (var structure in structures)
            if (!structure.IsFinished && Vector3.Distance(structure.WorldPosition, player) is var way && way < least) (nearest, least) = (structure, way);

        return nearest;
    }
}
