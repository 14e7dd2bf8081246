using System.Collections.Concurrent;

namespace Corvamere.Engine;

/// <summary>
/// What a button did between two looks at the window. The window library only tells whether it is held at each of them: a click in between,
/// or a release with another press after it, is known to the system alone, which tells it a little earlier or later.
/// </summary>
internal sealed class ButtonHistory
{
    private readonly ConcurrentQueue<(ButtonChange Change, long Time)> _heard = new();
    private readonly List<ButtonChange> _open = [];

    /// <summary>The system tells of a press or a release. Any thread may call this.</summary>
    public void Note(ButtonChange change, long time) => _heard.Enqueue((change, time));

    /// <summary>Whatever was heard had nothing to do with the window.</summary>
    public void Forget()
    {
        _heard.Clear();
        _open.Clear();
    }

    /// <summary>
    /// Presses and releases, in their order, that lead from how the button was held at one look to how it is held at the next.
    /// A single one may have no place.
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
            if (next.IsDown == now.IsDown) continue; // The library was faster, and it is told already.
            changes.Add(now = next);
        }

        _open.Clear();
        if (now.IsDown == isDown) return;
        if (changes.Count == 0)
        {
            changes.Add(new ButtonChange(isDown, null));
            return;
        }

        // The library will see the last one at its next look.
        _open.Add(now);
        changes.RemoveAt(changes.Count - 1);
    }
}
