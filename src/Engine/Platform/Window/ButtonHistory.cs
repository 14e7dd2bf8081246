using System.Collections.Concurrent;

namespace Corvamere.Engine;

/// <summary>
/// Reconstructs what a mouse button did between two frames. The window library only tells whether the button is held at each frame. The system also reports
/// clicks between two frames, but a little earlier or later.
/// </summary>
internal sealed class ButtonHistory
{
    private readonly ConcurrentQueue<(ButtonChange Change, long Time)> _heard = new();
    private readonly List<ButtonChange> _open = [];

    /// <summary>Adds a press or a release that the system has reported. Can be called on any thread.</summary>
    public void Note(ButtonChange change, long time) => _heard.Enqueue((change, time));

    /// <summary>Drops everything that was reported, because it happened outside the window.</summary>
    public void Forget()
    {
        _heard.Clear();
        _open.Clear();
    }

    /// <summary>
    /// Returns the presses and releases that lead from the state at the last frame to the current one, in their order. A single change may have no position.
    /// </summary>
    public void Take(bool wasDown, bool isDown, long until, List<ButtonChange> changes)
    {
        while (_heard.TryPeek(out var heard) && heard.Time < until)
        {
            _heard.TryDequeue(out _);
            _open.Add(heard.Change);
        }

        changes.Clear();
        var now = new ButtonChange(wasDown, null);
        foreach (var next in _open)
        {
            if (next.IsDown == now.IsDown) continue; // The library has already reported this change.
            changes.Add(now = next);
        }

        _open.Clear();
        if (now.IsDown == isDown) return;
        if (changes.Count == 0)
        {
            changes.Add(new ButtonChange(isDown, null));
            return;
        }

        // The library will only report the last change at the next frame.
        _open.Add(now);
        changes.RemoveAt(changes.Count - 1);
    }
}
