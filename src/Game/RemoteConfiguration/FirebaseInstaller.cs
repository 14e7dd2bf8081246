namespace Quenvell.Game;

public sealed class FirebaseInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<FirebaseInitializationSignal>();
        signals.Declare<SaveDataFirestoreSenderSignal>();
    }
}
