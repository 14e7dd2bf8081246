namespace Quenvell.UI;

/// <summary>Switches between moving particles in every tick and in every second one, to test how the game looks on slow computers.</summary>
public sealed class Toggle60upsButton : WidgetComponent<Button>
{
    private const float LongestOf60 = 0.017f;

    [Content] private readonly Label _text = null!;

    [Service] private readonly FixedStep _physics = null!;
    [Service] private readonly ILogger<Toggle60upsButton> _logger = null!;

    private bool IsLocked => _physics.Seconds <= LongestOf60;

    protected override void Created()
    {
        Widget.Clicked += SwitchLock;
        UpdateText();
    }

    private void SwitchLock()
    {
        _logger.LogInformation("Lock {WasLocked}", IsLocked);
        _physics.Seconds = IsLocked ? 2 * GameTime.TickSeconds : GameTime.TickSeconds;
        UpdateText();
    }

    private void UpdateText() => _text.Text = $"<sub>PhysTimestep is</sub> {(IsLocked ? "forced 60ups" : "30ups or less")}";
}
