using System.Diagnostics.CodeAnalysis;

namespace Quenvell.Game;

/// <summary>How long a camera move takes the view: it lets go after its duration and is over a little later.</summary>
public sealed class CameraAnimatorController : SceneComponent
{
    private AdditionalCameraAnimatorData? _data;
    private GameTime _time = null!;
    private double _start;

    public event Action? OnAnimationFinished;

    /// <summary>Seconds until the view goes back.</summary>
    public float AnimationDuration { get; set; }

    /// <summary>Seconds that the way back takes.</summary>
    public float TimeBeforeDestruction { get; set; }

    /// <summary>Game seconds since the start.</summary>
    public float Elapsed => (float)(_time.Elapsed - _start);

    public void Init(GameTime time) => _time = time;

    public void SetAdditionalData(AdditionalCameraAnimatorData? data) => _data = data;

    public bool TryGetAdditionalData<T>([NotNullWhen(true)] out T? data) where T : AdditionalCameraAnimatorData => (data = _data as T) is not null;

    protected override void Created() => _start = _time.Elapsed;

    protected override void Updated()
    {
        if (Elapsed >= AnimationDuration + TimeBeforeDestruction) OnAnimationFinished?.Invoke();
    }
}
