namespace Quenvell.UI;

/// <summary>
/// Names the sight of space under the pointer, so that players know that they can fly there. While there is none, it marks the nearest one that the player
/// hasn't seen yet.
/// </summary>
public sealed class PointedSightName : WidgetComponent
{
    private const float FadePerSecond = 8;

    [Content] private readonly Label _name = null!;

    [Service] private readonly PointedSight _pointed = null!;
    [Service] private readonly SpaceSights _sights = null!;
    [Service] private readonly World _world = null!;
    [Service] private readonly WondersSO _wonders = null!;
    [Service] private readonly WonderVisits _visits = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly HudParts _hud = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;

    private Pin _pin = null!;
    private WonderSO? _shown;

    protected override void Created() => _pin = Object.Get<Pin>()!;

    protected override void Updated()
    {
        var sight = _pointed.Find() ?? FindNew();
        if (sight is not null && (sight != _shown || Widget.Alpha == 0)) Name(sight);
        _pointed.Name = sight is null ? null : (sight, Widget.ScreenBox);
        Widget.Alpha = Widget.Alpha.Toward(sight is null ? 0 : 1, FadePerSecond * _time.Delta);
        if (_shown is not null && _stage.Main is { View: var view }) Place(_shown, view);
    }

    private WonderSO? FindNew()
    {
        if (!_pointed.IsMapShown || _stage.Main is not { View: var view }) return null;
        return _sights.FindNew(_world.FindPlayerPlace() ?? default) is { } sight && view.Sees(sight.Place, 0) ? sight : null;
    }

    /// <summary>Places the name below the sight, or above it if there is no room.</summary>
    private void Place(WonderSO sight, in CameraView view)
    {
        _pin.Point = sight.Place - view.Up * sight.Size;
        var scale = Canvas.ScaleFor(view.Screen);
        var last = _pin.Aside * scale;
        var below = Widget.ScreenBox.Moved(-last.X, -last.Y);
        var rise = WayAround.IsInside(_hud.FreeArea, below) ? 0 : view.ToScreen(sight.Place + view.Up * sight.Size).Y - below.Bottom;
        _pin.Aside = (new Vector2(0, rise) + _room.FindWay(below.Moved(0, rise), SignRank.Name, last - new Vector2(0, rise))) / scale;
    }

    private void Name(WonderSO sight)
    {
        _shown = sight;
        _name.Text = _visits.Has(sight.Kind, sight.Name) ? _wonders.Describe(sight.Kind, sight.Place).Name : "A new sight";
        Widget.Alpha = 0;
    }
}
