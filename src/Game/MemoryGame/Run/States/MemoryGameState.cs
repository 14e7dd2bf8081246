namespace Quenvell.MemoryGame.State;

/// <summary>What it has begun ends with it. A state that asks for the next one has been left when that call returns.</summary>
public abstract class MemoryGameState(MemoryGameStateModel model, SignalBus signalBus) : IMemoryGameState
{
    public abstract MemoryGameStateEnum State { get; }

    protected MemoryGameStateModel Model => model;

    protected SignalBus SignalBus => signalBus;

    /// <summary>A new one each time that the run comes here.</summary>
    protected Lifetime WhileCurrent { get; private set; } = new();

    public void OnEnable()
    {
        WhileCurrent = new Lifetime();
        Begin();
    }

    public void OnDisable()
    {
        WhileCurrent.End();
        End();
    }

    public virtual void OnTick()
    {
    }

    protected abstract void Begin();

    protected virtual void End()
    {
    }

    protected void ChangeTo(MemoryGameStateEnum state, MemoryGameLossReasonEnum reason = default) =>
        signalBus.Fire(new MemoryGameChangeStateSignal { MemoryGameState = state, LossReasonEnum = reason });

    protected void Play(AudioClipTypeEnum sound) => signalBus.Fire(new AudioPlayerSignal { AudioClipType = sound });

    /// <summary>Wherever that is in the picture.</summary>
    protected void PlayEffect(UIFXTypeEnum effect, Vector3 place) => signalBus.Fire(new UIFXPlayParticleSignal { Type = effect, Place = place });
}
