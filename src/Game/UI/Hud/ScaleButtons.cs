namespace Quenvell.UI;

/// <summary>Knows the buttons of the HUD that take the player to the next and the previous layer.</summary>
public sealed class ScaleButtons
{
    internal Button[] All { get; set; } = [];

    /// <summary>The button that leads to the goal of the guided way. Null if there is none, or if the player can't use it yet.</summary>
    public Button? Lit => Array.Find(All, static button => button is { ActiveInTree: true, Interactable: true } && button.Get<WayLight>()!.IsLit);
}
