namespace Quenvell.UI;

/// <summary>Makes its button a switch that shows its state.</summary>
public sealed class ToggleButton : WidgetComponent<Button>
{
    [Content] private readonly Label _text = null!;

    [Service] private readonly Styles _styles = null!;

    /// <summary>Raised when the player has switched the button.</summary>
    public event Action<bool>? Toggled;

    public string OnText { get; set; } = "ON";

    public string OffText { get; set; } = "OFF";

    /// <summary>Style of the button while it is on.</summary>
    public string OnStyle { get; set; } = "toggle.on";

    public string OffStyle { get; set; } = "toggle.off";

    public bool IsOn
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    protected override void Created()
    {
        Widget.Clicked += () =>
        {
            IsOn = !IsOn;
            Toggled?.Invoke(IsOn);
        };
        Show();
    }

    private void Show()
    {
        if (_styles is null) return;
        _text.Text = IsOn ? OnText : OffText;
        _styles.Apply(Object, IsOn ? OnStyle : OffStyle);
    }
}
