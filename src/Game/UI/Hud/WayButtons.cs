namespace Quenvell.UI;

/// <summary>Knows the buttons of the HUD that take the player to another layer or from a solar system to its sector.</summary>
public sealed class WayButtons
{
    private readonly List<Button> _all = [];

    /// <summary>The button that leads to the goal of the guided way. Null if there is none, or if the player can't use it yet.</summary>
    public Button? Lit => _all.Find(static button => button is { ActiveInTree: true, Interactable: true } && button.Get<WayLight>()!.IsLit);

    internal void Add(Button button)
    {
        _all.Add(button);
        button.Lifetime.Ending += () => _all.Remove(button);
    }
}
