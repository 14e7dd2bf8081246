namespace Quenvell.Game;

/// <summary>Plays the one animation of its object.</summary>
public abstract class AnimationController : SceneComponent
{
    private SignalBus _signalBus = null!;

    /// <summary>Ends it when the player leaves the layer.</summary>
    public bool IsDestroyOnLayerChange { get; set; }

    /// <summary>False once it has come to its end or was stopped.</summary>
    public abstract bool IsPlaying { get; }

    /// <summary>It was ended before its time, and what should follow it does not.</summary>
    public bool IsStopped { get; private set; }

    public abstract void Play();

    public virtual void Stop() => IsStopped = true;

    internal void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created()
    {
        if (IsDestroyOnLayerChange) _signalBus.Subscribe<ChangeLayerSignal>(Stop, Object.Lifetime);
    }
}
