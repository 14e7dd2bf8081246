/*
 * Describes a step's action as a function that builds a signal from the step. The non-generic base
 * lets TutorialActions keep different signal types in one lookup.
 */
namespace Quenvell.Game;

internal abstract class TutorialSignalAction(TutorialStepCustomActionTypeEnum type)
{
    public TutorialStepCustomActionTypeEnum Type => type;

    public abstract void Fire(SignalBus signalBus, TutorialStepSO step);
}

internal sealed class TutorialSignalAction<TSignal>(TutorialStepCustomActionTypeEnum type, Func<TutorialStepSO, TSignal> signal) : TutorialSignalAction(type)
{
    public override void Fire(SignalBus signalBus, TutorialStepSO step) => signalBus.Fire(signal(step));
}
