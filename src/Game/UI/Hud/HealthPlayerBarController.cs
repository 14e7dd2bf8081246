using System.Globalization;

namespace Quenvell.UI;

/// <summary>The player's health in points, on a bar that turns from green to red.</summary>
public sealed class HealthPlayerBarController : SceneComponent
{
    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _healthText = null!;

    private PlayerHealthManager _health = null!;
    private FloatingTexts _floatingTexts = null!;
    private SignalBus _signalBus = null!;

    /// <summary>Without any health left.</summary>
    public Gradient RedColor { get; set; }

    /// <summary>In full health.</summary>
    public Gradient GreenColor { get; set; }

    public void Init(PlayerHealthManager health, FloatingTexts floatingTexts, SignalBus signalBus) =>
        (_health, _floatingTexts, _signalBus) = (health, floatingTexts, signalBus);

    /// <summary>It may have been hidden while something changed.</summary>
    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateHealthPlayerViewsSignal>(Show, WhileEnabled);
        _signalBus.Subscribe<ChangePlayerHealthSignal>(OnChange, WhileEnabled);
        Show();
    }

    private void OnChange(ChangePlayerHealthSignal signal) =>
        _floatingTexts.Show(signal.HealthValue.ToString(CultureInfo.InvariantCulture), (Widget)Object);

    private void Show()
    {
        var (current, most) = (_health.CurrentPlayerHealth, _health.MaxPlayerHealth);
        var share = (float)current / most;
        _healthText.Text = $"HP  {current} / {most}";
        _fill.Value = share;
        _fill.Filling = _fill.FullFilling = new Gradient(RedColor.Top.Towards(GreenColor.Top, share), RedColor.Bottom.Towards(GreenColor.Bottom, share));
    }
}
