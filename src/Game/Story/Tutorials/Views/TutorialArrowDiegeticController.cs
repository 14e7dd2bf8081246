namespace Quenvell.UI;

/// <summary>An arrow over a place in the world, with a few words that stay on the screen as long as they reach the arrow.</summary>
public sealed class TutorialArrowDiegeticController : SceneComponent
{
    private const float Aside = 130;
    private const float FromSide = 16;

    [Content] private readonly Widget _words = null!;
    [Content] private readonly Label _label = null!;
    [Content] private readonly Widget _underline = null!;

    private Stage _stage = null!;
    private SignalBus _signalBus = null!;
    private ILogger<TutorialArrowDiegeticController> _logger = null!;
    private float _widestUnderline;

    public void Init(Stage stage, SignalBus signalBus, ILogger<TutorialArrowDiegeticController> logger) =>
        (_stage, _signalBus, _logger) = (stage, signalBus, logger);

    protected override void Created()
    {
        _widestUnderline = _underline.Width;
        Object.Active = false;
        _signalBus.Subscribe<TutorialArrowDiegeticSignal>(OnArrow, Object.Lifetime);
    }

    protected override void Updated()
    {
        var box = _words.ScreenBox;
        if (box.Width <= 0) return;
        var scale = box.Width / _words.Area.Width;
        var left = box.X - _words.Position.X * scale;
        var shift = Math.Clamp(left, FromSide, Math.Max(FromSide, _stage.Screen.X - FromSide - box.Width)) - left;
        _words.Position = new Vector3(Math.Clamp(shift / scale, -Aside, Aside), 0, 0);
    }

    private void OnArrow(TutorialArrowDiegeticSignal signal)
    {
        if (!signal.IsVisible) Object.Active = false;
        else if (signal.WorldPosition is { } place && signal.Label.Length > 0) Show(place, signal.Label);
        else _logger.LogError("If HandleTutorialArrowDiegetic with isVisible = true -> please assign all parameters.");
    }

    private void Show(Vector3 worldPosition, string text)
    {
        Object.Jump(worldPosition);
        _label.Text = text;
        Object.Active = true;
        ((Widget)Object).RebuildNow();
        _underline.Width = MathF.Min(_label.TextSize.X, _widestUnderline);
    }
}
