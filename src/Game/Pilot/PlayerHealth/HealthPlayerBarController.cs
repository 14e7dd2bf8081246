namespace Quenvell.UI;

/// <summary>Shows the player's health in points, on a bar that turns from green to red. Lost and gained points rise over it.</summary>
public sealed class HealthPlayerBarController : WidgetComponent
{
    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _healthText = null!;

    [Service] private readonly PlayerHealthManager _health = null!;
    [Service] private readonly FloatingTexts _floatingTexts = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>Colour of the bar without any health left.</summary>
    public Gradient RedColor { get; set; }

    /// <summary>Colour of the bar at full health.</summary>
    public Gradient GreenColor { get; set; }

    /// <summary>The health may have changed while the bar was hidden.</summary>
    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateHealthPlayerViewsSignal>(Show, WhileEnabled);
        _signalBus.Subscribe<ChangePlayerHealthSignal>(OnChange, WhileEnabled);
        Show();
    }

    private void OnChange(ChangePlayerHealthSignal signal) => _floatingTexts.Show($"{signal.HealthValue}", Widget, isScattered: true);

    private void Show()
    {
        var (current, most) = (_health.CurrentPlayerHealth, _health.MaxPlayerHealth);
        var share = Math.Clamp((float)current / most, 0, 1);
        _healthText.Text = $"HP  {current} / {most}";
        _fill.Value = share;
        _fill.Filling = _fill.FullFilling = new Gradient(RedColor.Top.Towards(GreenColor.Top, share), RedColor.Bottom.Towards(GreenColor.Bottom, share));
    }
}
