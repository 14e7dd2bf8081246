namespace Quenvell.Game;

public sealed class AnimationInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ObjectAnimationSignal>();
        signals.Declare<ObjectsAnimationSignal>();
        signals.Declare<SequenceAnimationCompletedSignal>(optional: true);
    }
}
