namespace Corvamere.Engine;

/// <summary>
/// Changes values over game time. Tweens start at once, end with their owner, and never stop each other: if two tweens change the same value, the newer one
/// wins.
/// </summary>
public sealed class Tweens(GameTime time, ILogger<Tweens> logger) : ITickStep
{
    private readonly List<Tween> _playing = [];

    public TickStage Stage => TickStage.Tweens;

    public Tween Value(float start, float end, double seconds, Action<float> set, Lifetime owner) =>
        Make(null, start, end, seconds, float.Lerp, set, owner);

    public Tween Value(Vector2 start, Vector2 end, double seconds, Action<Vector2> set, Lifetime owner) =>
        Make(null, start, end, seconds, Vector2.Lerp, set, owner);

    public Tween Value(Vector3 start, Vector3 end, double seconds, Action<Vector3> set, Lifetime owner) =>
        Make(null, start, end, seconds, Vector3.Lerp, set, owner);

    /// <summary>Moves an object from its position at the start of the movement. Positions are relative to the parent.</summary>
    public Tween Move(SceneObject target, Vector3 end, double seconds) =>
        Make(() => target.Position, default, end, seconds, Vector3.Lerp, position => target.Position = position, target.Lifetime).On(target);

    public Tween Scale(SceneObject target, Vector3 end, double seconds) =>
        Make(() => target.Scale, default, end, seconds, Vector3.Lerp, scale => target.Scale = scale, target.Lifetime).On(target);

    /// <summary>Creates an empty sequence, which must be filled in the same tick.</summary>
    public TweenSequence Sequence(Lifetime owner)
    {
        var sequence = new TweenSequence(owner);
        _playing.Add(sequence);
        return sequence;
    }

    /// <summary>Stops all tweens of an object. Their values stay as they are.</summary>
    public void Stop(object target)
    {
        foreach (var tween in _playing)
        {
            if (tween.Target == target) tween.Stop();
        }
    }

    public void Run()
    {
        if (time.IsPaused) return;
        var seconds = (double)time.Scale / GameTime.TicksPerSecond;
        var count = _playing.Count;
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var tween = _playing[i];
            if (tween.IsRunning) Advance(tween, seconds);
            if (tween.IsRunning) _playing[kept++] = tween;
        }

        _playing.RemoveRange(kept, count - kept);
    }

    private ValueTween<T> Make<T>(Func<T>? readStart, T start, T end, double seconds, Func<T, T, float, T> mix, Action<T> set, Lifetime owner)
    {
        var tween = new ValueTween<T>(owner, readStart, start, end, seconds, mix, set);
        _playing.Add(tween);
        return tween;
    }

    private void Advance(Tween tween, double seconds)
    {
        try
        {
            tween.Advance(seconds);
        }
        catch (Exception exception)
        {
            logger.LogError(exception, "A tween failed and is stopped.");
            tween.Stop();
        }
    }
}
