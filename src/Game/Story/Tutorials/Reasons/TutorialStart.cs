namespace Quenvell.Game;

/// <summary>A lesson that a signal of the game begins.</summary>
internal abstract class TutorialStart
{
    public abstract void Join(SignalBus signalBus, Lifetime owner);
}

internal sealed class TutorialStart<TSignal>(TutorialTypeEnum type, Func<TSignal, bool> isMeant) : TutorialStart
{
    public override void Join(SignalBus signalBus, Lifetime owner) => signalBus.Subscribe<TSignal>(
        signal =>
        {
            if (isMeant(signal)) signalBus.Fire(new TutorialSignal(type));
        },
        owner);
}
