namespace Corvamere.Engine;

/// <summary>One state at a time, and for a moment the one before it. Several layers move a figure together, each with its weight.</summary>
public sealed class AnimationLayer(AnimationParameters parameters)
{
    private readonly Dictionary<string, AnimationState> _states = [];
    private readonly List<(string? From, string To, Func<AnimationParameters, bool> Condition)> _rules = [];
    private AnimationState? _first;
    private AnimationState? _before;
    private double _time;
    private float _blended;

    /// <summary>How much the layer counts, from 0 to 1.</summary>
    public float Weight { get; set; } = 1;

    /// <summary>Seconds in which one state becomes the next.</summary>
    public float BlendSeconds { get; set; } = 0.15f;

    public AnimationState? Current { get; private set; }

    /// <summary>How much of the current state has been played: 1 at the end, and beyond it for a looped one.</summary>
    public float Progress => (float)Played;

    private double Played => Current is null ? 0 : _time / Current.Seconds;

    /// <summary>The first one is where the layer starts.</summary>
    public AnimationState Add(AnimationState state)
    {
        _states.Add(state.Name, state);
        Current = _first ??= state;
        return state;
    }

    /// <summary>Changes to a state when the condition holds; without a state to come from, from any other.</summary>
    public void When(string? from, string to, Func<AnimationParameters, bool> condition) => _rules.Add((from, to, condition));

    /// <summary>Starts the state from its beginning.</summary>
    public void Play(string state)
    {
        var next = _states[state];
        (_before, _blended) = (Current, 0);
        (Current, _time) = (next, 0);
        next.Pass(-1, 0);
    }

    /// <summary>Not yet at its end; a looped state has none.</summary>
    public bool IsPlaying(string state) => Current?.Name == state && (Current.IsLooped || Progress < 1);

    /// <summary>How much of the figure's pose is this state's now, the layer's own weight included.</summary>
    public float WeightOf(string state)
    {
        var share = BlendSeconds > 0 && _before is not null ? Math.Min(1, _blended / BlendSeconds) : 1;
        return Weight * ((Current?.Name == state ? share : 0) + (_before?.Name == state ? 1 - share : 0));
    }

    internal void Reset() => (Current, _before, _time) = (_first, null, 0);

    internal void Tick(float seconds)
    {
        foreach (var (from, to, condition) in _rules)
        {
            if (Current?.Name == to || (from is not null && from != Current?.Name) || !condition(parameters)) continue;
            Play(to);
            break;
        }

        if (Current is not { } state) return;
        _blended += seconds;
        var before = Played;
        _time = state.IsLooped ? _time + seconds : Math.Min(state.Seconds, _time + seconds);
        var whole = Math.Floor(before);
        if (Played >= whole + 1 && state.IsLooped)
        {
            state.Pass((float)(before - whole), 1);
            if (Current == state) state.Pass(-1, (float)(Played - whole - 1));
        }
        else
        {
            state.Pass((float)(before - whole), (float)(Played - whole));
        }
    }
}
