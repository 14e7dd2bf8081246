namespace Quenvell.UI;

/// <summary>Makes its widget grow and shrink like a beating heart, to attract attention.</summary>
public sealed class UIAnimateBeatController : SceneComponent
{
    [Service] private readonly GameTime _time = null!;

    private Vector3 _originalScale;
    private float _elapsed;

    /// <summary>Seconds between two beats.</summary>
    public float BeatInterval { get; set; } = 0.7f;

    /// <summary>Seconds for one beat, half of them for growing and half for shrinking.</summary>
    public float BeatDuration { get; set; } = 0.3f;

    /// <summary>Greatest size during a beat, relative to the normal size.</summary>
    public float ScaleMultiplier { get; set; } = 1.2f;

    protected override void Created() => _originalScale = Object.Scale;

    protected override void Enabled() => _elapsed = 0;

    protected override void Updated()
    {
        _elapsed = (_elapsed + _time.Delta) % (BeatDuration + BeatInterval);
        var half = BeatDuration / 2;
        var grown = Math.Max(0, 1 - Math.Abs(_elapsed - half) / half);
        Object.Scale = _originalScale * float.Lerp(1, ScaleMultiplier, grown);
    }

    protected override void Disabled() => Object.Scale = _originalScale;
}
