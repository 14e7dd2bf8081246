namespace Quenvell.UI;

/// <summary>The game's button: it sounds at the press, and acts a moment later, so that both are noticed before the screen changes.</summary>
public class GenericButton : Button
{
    public GenericButton() => Add(new ButtonPress());

    /// <summary>A press was accepted; the click follows.</summary>
    public event Action? PressEvent;

    /// <summary>Game seconds from the press to the click, at least one tick.</summary>
    public float Delay { get; set; }

    public AudioClipTypeEnum Sound { get; set; } = AudioClipTypeEnum.RemainingButtonsClickSound;

    /// <summary>A burst out of the button at each click.</summary>
    public UIFXTypeEnum Effect { get; set; }

    /// <summary>As if the player had pressed it: ignored while it can't be used or a press is under way.</summary>
    public override void Click() => Get<ButtonPress>()!.Begin(this);

    internal void Accept() => PressEvent?.Invoke();

    internal void ExecuteLogic() => base.Click();
}
