namespace Quenvell.UI;

/// <summary>Labels the stars and star sites of the sector. From far away, only the nearest site has a label.</summary>
public sealed class GalaxySectorUIController : WidgetComponent
{
    [Content] private readonly ItemList _labels = null!;

    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly StarSites _sites = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly CameraManager _camera = null!;
    [Service] private readonly World _world = null!;
    [Service] private readonly StarNames _names = null!;
    [Service] private readonly StarLabelPlaces _places = null!;

    private readonly List<SimplifiedSolarSystemDiegeticController> _stars = [];
    private StructureData[] _shown = [];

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
