namespace Quenvell.UI;

/// <summary>
/// Shows the player's health in points, on a bar that turns from green over amber to red. After a wound that leaves little health, the heart beats and the
/// whole bar glows for a while. Gained points replace the current ones for a moment; lost points are shown next to the pilot. A press takes a wounded player to
/// their med pod.
/// </summary>
public sealed class HealthPlayerBarController : WidgetComponent<Button>
{
    private const double SecondsToRead = 1;

    /// <summary>Opacity of the empty part of the bar when it glows brightest.</summary>
    private const float BrightTrack = 0.6f;

    private const double SecondsOfGlow = 1.2, SecondsToWarn = 12;

    /// <summary>Shares of health between which the bar turns from red to green.</summary>
    private const float Red = 0.25f, Green = 0.5f;

    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _healthText = null!;
    [Content] private readonly Label _gainText = null!;
    [Content] private readonly Widget _calmHeart = null!;
    [Content] private readonly Widget _beatingHeart = null!;

    [Service] private readonly PlayerHealthManager _health = null!;
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly WayToPlace _way = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private PassingGain _gain = null!;
    private float _calmTrack;
    private double _hurtAt;

    /// <summary>Colour of the bar without any health left.</summary>
    public Gradient RedColor { get; set; }

    /// <summary>Colour in the middle, because a mixture of red and green would be grey.</summary>
    public Gradient AmberColor { get; set; }

    /// <summary>Colour of the bar at full health.</summary>
    public Gradient GreenColor { get; set; }

    protected override void Created()
    {
        _gain = new PassingGain(_gainText, _time, SecondsToRead, static sum => $"{sum}", _healthText);
        _calmTrack = _fill.Track;
        _hurtAt = _time.Elapsed;
        Widget.Clicked += Heal;
    }

    /// <summary>The health may have changed while the bar was hidden.</summary>
    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateHealthPlayerViewsSignal>(Show, WhileEnabled);
        _signalBus.Subscribe<ChangePlayerHealthSignal>(OnChange, WhileEnabled);
        Show();
    }

    protected override void Updated()
    {
        _gain.Update();
        Widget.Rest(_health.IsFullHealth && _healthText.Active);
        var warns = _health.IsLow && _time.Elapsed < _hurtAt + SecondsToWarn;
        _beatingHeart.Active = warns;
        _calmHeart.Active = !warns;
        var glow = warns ? 0.5f - 0.5f * (float)Math.Cos(_time.Elapsed / SecondsOfGlow * Math.Tau) : 0;
        _fill.Track = float.Lerp(_calmTrack, BrightTrack, glow);
    }

    private void Heal()
    {
        if (_health.IsFullHealth || _health.IsDead || !_structures.IsStructureBuilt(StructureTypeEnum.HealingStructure)) return;
        _signalBus.Fire<CloseAllWindowsSignal>(); // They would hide the way.
        if (_freedom.CanGo) _way.Take(StructureTypeEnum.HealingStructure);
    }

    private void OnChange(ChangePlayerHealthSignal signal)
    {
        if (signal.HealthValue < 0) _hurtAt = _time.Elapsed;
        _gain.Add(signal.HealthValue);
    }

    private void Show()
    {
        var (current, most) = (_health.CurrentPlayerHealth, _health.MaxPlayerHealth);
        var share = (float)current / most;
        _healthText.Text = $"HP  {current} / {most}";
        _fill.Value = share;
        var green = Math.Clamp((share - Red) / (Green - Red), 0, 1);
        _fill.Filling = _fill.FullFilling = green < 0.5f ? Mix(RedColor, AmberColor, 2 * green) : Mix(AmberColor, GreenColor, 2 * green - 1);
    }

    private static Gradient Mix(in Gradient from, in Gradient to, float share) =>
        new(from.Top.Towards(to.Top, share), from.Bottom.Towards(to.Bottom, share));
}
