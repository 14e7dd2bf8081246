namespace Quenvell.UI;

/// <summary>
/// The player's health in points, on a bar that turns from green to red. When little is left its heart beats. What he gains and loses is to be seen beside him.
/// </summary>
public sealed class HealthPlayerBarController : SceneComponent
{
    /// <summary>Between these shares of his health the bar turns from red to green.</summary>
    private const float Red = 0.25f, Green = 0.5f;

    [Content] private readonly Gauge _fill = null!;
    [Content] private readonly Label _healthText = null!;
    [Content] private readonly Widget _calmHeart = null!;
    [Content] private readonly Widget _beatingHeart = null!;

    private PlayerHealthManager _health = null!;
    private SignalBus _signalBus = null!;

    /// <summary>Without any health left.</summary>
    public Gradient RedColor { get; set; }

    /// <summary>In full health.</summary>
    public Gradient GreenColor { get; set; }

    public void Init(PlayerHealthManager health, SignalBus signalBus) => (_health, _signalBus) = (health, signalBus);

    /// <summary>It may have been hidden while something changed.</summary>
    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateHealthPlayerViewsSignal>(Show, WhileEnabled);
        Show();
    }

    private void Show()
    {
        var (current, most) = (_health.CurrentPlayerHealth, _health.MaxPlayerHealth);
        var share = (float)current / most;
        _healthText.Text = $"HP  {current} / {most}";
        _fill.Value = share;
        _beatingHeart.Active = _health.IsLow;
        _calmHeart.Active = !_health.IsLow;
        var green = Math.Clamp((share - Red) / (Green - Red), 0, 1);
        _fill.Filling = _fill.FullFilling = new Gradient(RedColor.Top.Towards(GreenColor.Top, green), RedColor.Bottom.Towards(GreenColor.Bottom, green));
    }
}
