namespace Quenvell.UI;

/// <summary>Repeats something for as long as its button is held down.</summary>
public sealed class HoldButton : SceneComponent
{
    /// <summary>Once a tick.</summary>
    public event Action? Held;

    protected override void Updated()
    {
        if (Object is Button { IsPressed: true, IsInteractable: true }) Held?.Invoke();
    }
}
