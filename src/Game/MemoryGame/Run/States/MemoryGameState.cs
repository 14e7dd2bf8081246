namespace Quenvell.MemoryGame.State;

/// <summary>A state of the memory game. A run enters most of them many times. <see cref="ChangeTo"/> leaves the state before it returns.</summary>
public abstract class MemoryGameState(MemoryGameStateModel model, SignalBus signalBus)
{
    public abstract MemoryGameStateEnum State { get; }

    protected MemoryGameStateModel Model => model;

    protected SignalBus SignalBus => signalBus;

    /// <summary>Lasts until the state is left. Each visit has a new one.</summary>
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

    /// <summary>Called in each tick while the game is not paused.</summary>
    public virtual void OnTick()
    {
    }

    protected abstract void Begin();

    protected virtual void End()
    {
    }

    protected void ChangeTo(MemoryGameStateEnum state, MemoryGameLossReasonEnum reason = default) =>
        signalBus.Fire(new MemoryGameChangeStateSignal { MemoryGameState = state, LossReasonEnum = reason });

    protected void Play(AudioClipTypeEnum sound) => signalBus.PlaySound(sound);

    protected void PlayEffect(UIFXTypeEnum effect, Vector3 place) => signalBus.Fire(new UIFXPlayParticleSignal { Type = effect, Place = place });
}
