namespace Quenvell.UI;

/// <summary>
/// An arrow over a place in the world, with a few words that keep clear of the HUD and of the screen's edges. While the place is out of sight, the words stand
/// over the pilot's own arrow, which leads there. A press on the words flies the player to the place. The words disappear when the player is there, or if a
/// label there says the same.
/// </summary>
public sealed class TutorialArrowDiegeticController : WidgetComponent
{
    private const float FadePerSecond = 4;

    /// <summary>Distance in units of the canvas at which the player counts as being there.</summary>
    private const float Nearness = 120;

    [Content] private readonly Button _words = null!;
    [Content] private readonly Label _label = null!;
    [Content] private readonly Widget _underline = null!;
    [Content] private readonly Image _pointer = null!;

    [Service] private readonly HudShade _shade = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly PlacedLabels _labels = null!;
    [Service] private readonly PlayerArrowMark _way = null!;
    [Service] private readonly PlayerOnScreen _player = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly ILogger<TutorialArrowDiegeticController> _logger = null!;

    private float _widestUnderline;
    private Vector3 _place;

    private bool IsPlayerThere => _stage.Main is { } camera && _player.Body is { Width: > 0 } body
        && Vector2.Distance(camera.View.ToScreen(_place.Flat()), body.Centre) < Nearness * Canvas.ScaleFor(_stage.Screen);

    /// <summary>Whether the words aren't needed, since the player is there or a label there says the same.</summary>
    private bool IsSaid => IsPlayerThere || (_pointer.Active && _labels.HasTitle(_label.Text));

    protected override void Created()
    {
        _widestUnderline = _underline.Width;
        _room.Add(_words, SignRank.Signpost);
        Object.Active = false;
        _signalBus.Subscribe<TutorialArrowDiegeticSignal>(OnArrow, Object.Lifetime);
    }

    protected override void Updated()
    {
        StandInSight();
        _words.Alpha = _words.Alpha.Toward(IsSaid ? 0 : 1, FadePerSecond * _time.Delta);
        var box = _words.ScreenBox;
        var isCovered = box.Meets(_pointer.ScreenBox);
        _pointer.Alpha = isCovered ? 0 : _shade.AlphaAt(Object.WorldPosition); // The pointer must cover neither the words nor the HUD.
        if (box.Width <= 0) return;
        var scale = box.Width / _words.Area.Width;
        var aside = new Vector2(_words.Position.X, _words.Position.Y) * scale;
        _words.Position = new Vector3(_room.FindWay(box.Moved(-aside.X, -aside.Y), SignRank.Signpost, aside, Object.WorldPosition) / scale, 0);
    }

    private void StandInSight()
    {
        var wasThere = _pointer.Active;
        _pointer.Active = _way.Place is null || _stage.Main is not { } camera || camera.View.Sees(_place, 0);
        var place = _pointer.Active ? _place : _way.Place!.Value;
        if (_pointer.Active == wasThere) Object.Position = place;
        else Object.Jump(place);
    }

    private void OnArrow(TutorialArrowDiegeticSignal signal)
    {
        if (!signal.IsVisible) Object.Active = false;
        else if (signal.WorldPosition is { } place && signal.Label.Length > 0) Show(place, signal.Label);
        else _logger.LogError("If HandleTutorialArrowDiegetic with isVisible = true -> please assign all parameters.");
    }

    private void Show(Vector3 worldPosition, string text)
    {
        _place = worldPosition;
        Object.Jump(worldPosition);
        _label.Text = text;
        Object.Active = true;
        Widget.RebuildNow();
        StandInSight();
        _words.Alpha = IsSaid ? 0 : 1;
        _underline.Width = MathF.Min(_label.TextSize.X, _widestUnderline);
    }
}
