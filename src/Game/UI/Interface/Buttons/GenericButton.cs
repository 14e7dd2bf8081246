namespace Quenvell.UI;

/// <summary>
/// The game's standard button. It plays a sound when pressed and acts a moment later, so that the player notices both before the screen changes.
/// </summary>
public class GenericButton : Button
{
    public GenericButton() => Add(new ButtonPress());

    /// <summary>Raised when a press was accepted. The click follows after the <see cref="Delay"/>.</summary>
    public event Action? PressEvent;

    /// <summary>Game seconds between the press and the click. The least delay is one tick.</summary>
    public float Delay { get; set; }

    public AudioClipTypeEnum Sound { get; set; } = AudioClipTypeEnum.RemainingButtonsClickSound;

    /// <summary>Acts as if the player had pressed the button. Ignored while the button is disabled or a press is still being handled.</summary>
    public override void Click() => Get<ButtonPress>()!.Begin(this);

    internal void Accept() => PressEvent?.Invoke();

    internal void ExecuteLogic() => base.Click();
}
