namespace Quenvell.Game;

public sealed class HadronColliderInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<HadronColliderPainter>();
        bind.World("HadronCollider/HadronColliderStructure.xml");
        bind.TutorialReason<HadronColliderTutorials>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ParticleColliderWindowSignal>();
    }
}
