namespace Quenvell.UI;

/// <summary>Labels the regions of the sector and their black holes, except those in the middle of the sector.</summary>
public sealed class StarburstRegionLabels : WidgetComponent
{
    /// <summary>
    /// Distance from the names of stars, and the farthest way to a free place, since the stars around a black hole leave little room near it. In units of the
    /// canvas.
    /// </summary>
    private const float Gap = 10, Farthest = 130;

    /// <summary>Greatest distance between the middle of a region and the place that its open card describes.</summary>
    private const float Nearby = 1;

    /// <summary>After a longer way, the label fades in at its new place, since a name that hops is hard to follow.</summary>
    private const float Hop = 12;

    [Content] private readonly ItemList _labels = null!;

    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly RegionSigns _regions = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly CameraManager _camera = null!;
    [Service] private readonly StarNames _names = null!;
    [Service] private readonly StarLabelPlaces _stars = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly List<Box> _taken = [];
    private IReadOnlyList<RegionSign> _signs = [];
    private (bool IsActive, bool IsFarAway) _shown;
    private bool _isOld = true;

    protected override void Created() => _signalBus.Subscribe<ReloadStarburstDiegeticSignal>(() => _isOld = true, Object.Lifetime);

    protected override void Updated()
    {
        Widget.Alpha = _windows.CoversWorld ? 0 : 1;
        _names.Regions.Clear();
        if (_space.IsOverSector) MakeRoom();
        var shown = (_space.IsOverSector, _camera.IsFarAway);
        if (!_isOld && _shown == shown) return;
        _isOld = false;
        _shown = shown;
        _signs = _space.IsOverSector ? _regions.FindAll() : [];
        _labels.Show<SceneObject, RegionSign>(_signs, static (label, sign) =>
        {
            label.Find("Icon")!.Active = sign.IsFree;
            label.Find<Label>("Name").Text = sign.Name;
            label.Get<HoverText>()!.Text = sign.Details;
            SignFlight.Lead(label, sign.Place);
            label.Get<Pin>()!.Point = sign.Place + StructurePlace.Before(sign.Below);
        });
    }

    protected override void Disabled() => _names.Regions.Clear();

    /// <summary>Moves the labels away from the stars and their names. Hides those without room, and those whose region has an open card.</summary>
    private void MakeRoom()
    {
        var scale = Canvas.ScaleFor(_stage.Screen);
        _taken.Clear();
        _names.AddTo(_taken, Gap * scale);
        _stars.AddStars(_taken);
        for (var i = 0; i < _signs.Count; i++)
        {
            if (_labels.Object.Children[i] is not Widget { Active: true } label || label.Get<Pin>() is not { } pin) continue;
            var last = pin.Aside * scale;
            var home = label.ScreenBox.Moved(-last.X, -last.Y);
            var way = WayAround.Find(_taken, new Box(Vector2.Zero, _stage.Screen), home, last, new Vector2(Farthest * scale));
            var aside = (way ?? default) / scale;
            if (Vector2.Distance(aside, pin.Aside) > Hop) label.Alpha = 0;
            pin.Aside = aside;
            var room = label.Get<ClearOfHud>()!;
            room.IsUnderOther = way is null || _billboards.IsAnyAbout(_signs[i].Place, Nearby);
            room.Rank = _camera.IsFarAway ? SignRank.Map : SignRank.Name;
            if (!room.IsUnderOther) _names.Regions.Add(home.Moved(aside.X * scale, aside.Y * scale));
        }
    }
}
