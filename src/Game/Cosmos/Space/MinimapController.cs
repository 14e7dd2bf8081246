namespace Quenvell.UI;

/// <summary>
/// Shows a map of space with the player and the goal of the signpost, among the regions of the sector or the planets of a solar system. The map turns with the
/// camera.
/// </summary>
public sealed class MinimapController : SceneComponent
{
    private const double SecondsBetweenUpdates = 0.1;

    /// <summary>Things farther away are shown at this distance from the centre, relative to the map's half width.</summary>
    private const float Edge = 0.93f;

    /// <summary>Names are below their dots, or above them if less than this is left at the lower edge of the map.</summary>
    private const float HalfName = 8;

    private static readonly MinimapDot Player = new(default, new NamedSprite("dot"), 15, Palette.Red, IsGoal: false);

    [Content] private readonly Widget _minimapRect = null!;
    [Content] private readonly ItemList _dots = null!;
    [Content] private readonly Widget _goal = null!;
    [Content] private readonly Label _goalName = null!;

    [Service] private readonly MinimapSights _sights = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly GameSettingsManager _settings = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly World _world = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly List<MinimapDot> _shown = [];
    private double _next;

    /// <summary>Returns a position on the map, relative to its half width. The camera looks upwards.</summary>
    public static Vector2 WorldToMinimap(Vector3 offset, Vector3 forward, float reach)
    {
        var ahead = forward.Flat().Direction();
        return new Vector2(Vector3.Dot(offset, new Vector3(ahead.Z, 0, -ahead.X)), Vector3.Dot(offset, ahead)) / reach;
    }

    protected override void Created()
    {
        _signalBus.Subscribe<ChangeLayerSignal>(Show, Object.Lifetime);
        _signalBus.Subscribe<ApplySettingsChangesSignal>(Show, Object.Lifetime);
        Show();
    }

    protected override void Updated()
    {
        if (_time.Elapsed < _next || _stage.Main is not { } camera) return;
        _next = _time.Elapsed + SecondsBetweenUpdates;
        _shown.Clear();
        var (middle, reach) = _sights.Find(_shown);
        ShowGoal();
        if (_world.FindPlayerPlace() is { } player) _shown.Add(Player with { Place = player });
        var half = _minimapRect.Box.Size / 2;
        _dots.Show<Widget, MinimapDot>(_shown, (row, dot) =>
        {
            var place = Vector2.Clamp(WorldToMinimap(dot.Place - middle, camera.View.Forward, reach), new Vector2(-Edge), new Vector2(Edge)) * half;
            var (image, name) = (row.Find<Image>("Sign"), row.Find<Label>("Name"));
            image.Sprite = dot.Sprite;
            image.Size = new Vector2(dot.Size);
            image.Tint = dot.Colour;
            row.Offset = place with { Y = -place.Y };
            row.CatchesPointer = dot.IsGoal;
            var fall = dot.Size / 2 + 7;
            name.Text = dot.Name;
            name.Offset = new Vector2(0, fall - place.Y < half.Y - HalfName ? fall : -fall);
        });
    }

    private void Show() => Object.Active = _views.IsInSpace && _settings.IsMinimapShow;

    private void ShowGoal()
    {
        _goal.Active = _way.Goal is not null;
        if (_way.Goal is not { } goal) return;
        _goalName.Text = goal.NextLayer is { } layer ? $"Travel to {TravelButton.ScaleName(layer)}" : goal.Text; // There is no room for the reason.
        if (goal.IsShown) _shown.Add(new MinimapDot(goal.Place, new NamedSprite("target"), 24, Palette.Gold));
    }
}
