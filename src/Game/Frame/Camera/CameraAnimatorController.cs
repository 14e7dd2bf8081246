using System.Diagnostics.CodeAnalysis;

namespace Quenvell.Game;

/// <summary>Timer of a camera animation. The camera first moves away, then returns.</summary>
public sealed class CameraAnimatorController : SceneComponent
{
    [Service] private readonly GameTime _time = null!;

    private AdditionalCameraAnimatorData? _data;
    private double _start;

    public event Action? OnAnimationFinished;

    /// <summary>Seconds until the camera starts to return.</summary>
    public float AnimationDuration { get; set; }

    /// <summary>Seconds that the camera takes to return.</summary>
    public float TimeBeforeDestruction { get; set; }

    /// <summary>Game seconds since the animation started.</summary>
    public float Elapsed => (float)(_time.Elapsed - _start);

    public void SetAdditionalData(AdditionalCameraAnimatorData? data) => _data = data;

    public bool TryGetAdditionalData<T>([NotNullWhen(true)] out T? data) where T : AdditionalCameraAnimatorData => (data = _data as T) is not null;

    protected override void Created() => _start = _time.Elapsed;

    protected override void Updated()
    {
        if (Elapsed >= AnimationDuration + TimeBeforeDestruction) OnAnimationFinished?.Invoke();
    }
}
