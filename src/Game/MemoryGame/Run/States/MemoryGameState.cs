namespace Quenvell.MemoryGame.State;

/// <summary>What it has begun ends with it. A state that asks for the next one has been left when that call returns.</summary>
public abstract class MemoryGameState(MemoryGameRun run) : IMemoryGameState
{
    protected MemoryGameRun Run => run;

    protected MemoryGameStateModel Model => run.Model;

    protected MemoryGameSo Settings => run.Settings;

    protected Lifetime WhileCurrent { get; } = new();

    public abstract void OnEnable();

    public virtual void OnDisable() => WhileCurrent.End();

    public virtual void OnTick()
    {
    }

    protected void ChangeTo(MemoryGameStateEnum state, MemoryGameLossReasonEnum reason = default) =>
        run.SignalBus.Fire(new MemoryGameChangeStateSignal { MemoryGameState = state, LossReasonEnum = reason });

    /// <summary>What to do stands beside the floor from the first number to the last tap.</summary>
    protected void ShowHint(bool isShown) => run.SignalBus.Fire(new MemoryGameUIPreparationTextToggleSignal { State = isShown });

    protected void Play(AudioClipTypeEnum sound) => run.SignalBus.Fire(new AudioPlayerSignal { AudioClipType = sound });

    /// <summary>Wherever that is in the picture.</summary>
    protected void PlayEffect(UIFXTypeEnum effect, Vector3 place) => run.SignalBus.Fire(new UIFXPlayParticleSignal { Type = effect, Place = place });
}
