namespace Quenvell.UI;

/// <summary>
/// Tells players who press the same kind of button again and again that they can hold it. Appears once until the game is closed, beside the window, because
/// the player reads the numbers around the button.
/// </summary>
public sealed class HoldHint(SignalBus signalBus)
{
    private const int PressesToTell = 3;

    private int _presses;

    public void CountPress(Widget button)
    {
        if (++_presses != PressesToTell) return;
        signalBus.Fire(new NoteSignal("Hold the button to buy level after level", button.GetInParents<Window>()?.Widget ?? button));
    }

    /// <summary>The player has held a button, so they don't need the hint.</summary>
    public void Learn() => _presses = PressesToTell;
}
