namespace Quenvell.UI;

/// <summary>
/// A text beside the pilot with the recent damage in one sum and its cause, or with the last healing and its price. After a return the text tells how long the
/// pilot is safe.
/// </summary>
public sealed class HealthText : WidgetComponent
{
    /// <summary>Seconds without further damage after which a new sum begins.</summary>
    private const double SecondsToRead = 2;

    private const double SecondsToReadPrice = 2.8;

    /// <summary>Includes the time until the pilot is visible again.</summary>
    private const double SecondsToReadReturn = 6;

    private const float FadePerSecond = 4;

    private const float Shoulder = 6;

    /// <summary>Distances of the text from the pilot's shoulder, to the side and upwards.</summary>
    private const float Aside = 46, Above = 26;

    [Content] private readonly Widget _text = null!;
    [Content] private readonly Label _sum = null!;
    [Content] private readonly Label _cause = null!;

    [Service] private readonly PlayerHealthManager _health = null!;
    [Service] private readonly PlayerOnScreen _player = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly PlacedLabels _labels = null!;
    [Service] private readonly PlayerArrowMark _arrow = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Pin _pin = null!;
    private bool _isOnLeft;
    private float _lost;
    private double _end;

    protected override void Created()
    {
        _pin = Object.Get<Pin>()!;
        _labels.Add(_text);
        _signalBus.Subscribe<ReceivedDamageSignal>(OnDamage, Object.Lifetime);
        _signalBus.Subscribe<PlayerHealedSignal>(OnHealed, Object.Lifetime);
        _signalBus.Subscribe<PlayerRespawnSignal>(OnReturn, Object.Lifetime);
    }

    protected override void Updated()
    {
        var isShown = _time.Elapsed < _end && !_health.IsDead && !_windows.CoversWorld;
        if (Widget.Alpha == 0) _isOnLeft = _arrow.Area is { } arrow && arrow.Centre.X > _player.Body.Centre.X; // The arrow would cover the text.
        Widget.Alpha = isShown ? 1 : Math.Max(0, Widget.Alpha - FadePerSecond * _time.Delta);
        _text.Active = Widget.Alpha > 0;
        _text.Offset = new Vector2(_isOnLeft ? -Aside - _text.Area.Width : Aside, -Above);
        _pin.Point = Widget.Alpha > 0 ? _player.FindAbove(Shoulder) : null;
    }

    private void OnDamage(ReceivedDamageSignal signal)
    {
        if (_time.Elapsed >= _end) _lost = 0;
        _lost += signal.Damage;
        _end = _time.Elapsed + SecondsToRead;
        _sum.Text = $"-{_lost:0}";
        var cause = signal.Source == DamageSourceTypeEnum.Star ? "The star burns" : $"{ResourceTexts.TitleOf(signal.Particle)} hurts";
        _cause.Text = _health.IsLow ? $"{cause}: health is low!" : cause;
    }

    private void OnHealed(PlayerHealedSignal signal)
    {
        _lost = 0;
        _end = _time.Elapsed + SecondsToReadPrice;
        _sum.Text = $"<color=green>+{signal.Health}</color>";
        _cause.Text = signal.IsGift
            ? "The first healing is free"
            : $"for {NumberUtils.ToShortScale(signal.Cost)} {ResourceTexts.NameOf(signal.Resource, signal.Cost)}";
    }

    private void OnReturn()
    {
        _lost = 0;
        _end = _time.Elapsed + SecondsToReadReturn;
        _sum.Text = $"<color=green>{_health.MaxPlayerHealth}</color>";
        _cause.Text = $"Nothing hurts you for {TimeUtils.ToLength(PlayerDamageManager.SecondsOfShelter)}";
    }
}
