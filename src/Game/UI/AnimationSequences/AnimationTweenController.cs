namespace Quenvell.Game;

/// <summary>Fades its object in and out again. A widget is faded automatically; other objects must use <see cref="Strength"/> themselves.</summary>
public sealed class AnimationTweenController : AnimationController
{
    [Service] private readonly Tweens _tweens = null!;

    private Tween? _tween;

    /// <summary>Seconds before the animation starts.</summary>
    public float Delay { get; set; }

    /// <summary>Duration of the whole animation, including fading in and out.</summary>
    public float Seconds { get; set; } = 1;

    public float FadeIn { get; set; }

    public float FadeOut { get; set; }

    /// <summary>Current opacity, from 0 to 1.</summary>
    public float Strength { get; private set; }

    public override bool IsPlaying => _tween is { IsRunning: true };

    public override void Play()
    {
        Show(0);
        _tween = _tweens.Value(0, Seconds, Seconds, Show, Object.Lifetime).Eased(Ease.Linear).After(Delay);
    }

    public override void Stop()
    {
        base.Stop();
        _tween?.Stop();
    }

    private void Show(float seconds)
    {
        Strength = Part(seconds, FadeIn) * Part(Seconds - seconds, FadeOut);
        if (Object is Widget widget) widget.Alpha = Strength;
    }

    private static float Part(float seconds, float whole) => whole > 0 ? Math.Clamp(seconds / whole, 0, 1) : 1;
}
