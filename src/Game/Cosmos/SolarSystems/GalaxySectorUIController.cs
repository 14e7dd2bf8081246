namespace Quenvell.UI;

/// <summary>
/// Labels the stars and star sites of the sector, so that no label lies on another. From far away only the nearest site has one, and stars with wishes come
/// before others.
/// </summary>
public sealed class GalaxySectorUIController : WidgetComponent
{
    [Content] private readonly ItemList _labels = null!;

    private readonly List<Box> _taken = [];
    private GalaxySectorController _sector = null!;
    private StarSites _sites = null!;
    private WindowsModel _windows = null!;
    private PlayerHolds _holds = null!;
    private CameraManager _camera = null!;
    private World _world = null!;
    private StructureData[]? _shown;

    public void Init(
        GalaxySectorController sector, StarSites sites, WindowsModel windows, PlayerHolds holds, CameraManager camera, World world) =>
        (_sector, _sites, _windows, _holds, _camera, _world) = (sector, sites, windows, holds, camera, world);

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
        for (var i = 0; i < _shown.Length; i++) LabelAt(i).Refresh(multiplier, only is null || only == _shown[i]);
        MakeRoom(_shown.Length);
    }

    private void MakeRoom(int labels)
    {
        _taken.Clear();
        foreach (var isImportant in (ReadOnlySpan<bool>)[true, false])
        {
            for (var i = 0; i < labels; i++)
            {
                var label = LabelAt(i);
                if (label.IsImportant != isImportant) continue;
                var box = ((Widget)label.Object).ScreenBox;
                var isUnderOther = WayAround.IsTaken(_taken, box);
                label.Object.Get<ClearOfHud>()!.IsUnderOther = isUnderOther;
                if (!isUnderOther) _taken.Add(box);
            }
        }
    }

    private SimplifiedSolarSystemDiegeticController LabelAt(int index) => _labels.Object.Children[index].Get<SimplifiedSolarSystemDiegeticController>()!;

    private StructureData? FindNearestSite(StructureData[] structures)
    {
        var (nearest, least) = ((StructureData?)null, float.PositiveInfinity);
        var player = _world.FindPlayerPlace() ?? default;
        foreach (var structure in structures)
            if (!structure.IsFinished && Vector3.Distance(structure.WorldPosition, player) is var way && way < least) (nearest, least) = (structure, way);

        return nearest;
    }
}
