using System.Runtime.InteropServices;
using static Corvamere.Engine.InputEventKind;

namespace Corvamere.Engine;

/// <summary>Hands the player's input to the ticks in its order. A slow frame brings several clicks at once, so they are spread over its ticks.</summary>
public sealed class InputQueue
{
    /// <summary>Programs can click faster than the game ticks. Without this limit, the game would then lag further and further behind the pointer.</summary>
    private const int MostHeldBack = 20;

    private readonly List<InputEvent> _waiting = [];
    private readonly List<InputEvent> _given = [];
    private readonly HashSet<Key> _changed = [];

    /// <summary>The events of the current tick.</summary>
    public ReadOnlySpan<InputEvent> Events => CollectionsMarshal.AsSpan(_given);

    /// <summary>Whether a press of a mouse button waits for its tick.</summary>
    public bool HasPress => _waiting.Exists(static input => input.Kind == PointerDown);

    public void Add(in InputEvent input) => _waiting.Add(input);

    public void BeginTick()
    {
        var count = Math.Max(CountForTick(), _waiting.Count - MostHeldBack);
        _given.Clear();
        _given.AddRange(CollectionsMarshal.AsSpan(_waiting)[..count]);
        _waiting.RemoveRange(0, count);
    }

    /// <summary>Each button and key changes only once, so that whatever looks at it once per tick notices every press.</summary>
    private int CountForTick()
    {
        _changed.Clear();
        for (var i = 0; i < _waiting.Count; i++)
        {
            var input = _waiting[i];
            var isChange = input is { Kind: PointerDown or PointerUp or KeyDown or KeyUp, Again: false };
            if (isChange && !_changed.Add(input.Key)) return i;
        }

        return _waiting.Count;
    }
}
