namespace Quenvell.Game;

public abstract class AnimationController : SceneComponent
{
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>Whether the animation stops when the player changes the layer.</summary>
    public bool IsDestroyOnLayerChange { get; set; }

    /// <summary>False once the animation has ended or was stopped.</summary>
    public abstract bool IsPlaying { get; }

    /// <summary>Whether the animation was stopped early. The rest of its sequence is then skipped.</summary>
    public bool IsStopped { get; private set; }

    public abstract void Play();

    public virtual void Stop() => IsStopped = true;

    protected override void Created()
    {
        if (IsDestroyOnLayerChange) _signalBus.Subscribe<ChangeLayerSignal>(Stop, Object.Lifetime);
    }
}
