namespace Quenvell.Game;

public sealed class FirebaseInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<FirebaseManager.Settings>("RemoteConfiguration/FirebaseSO");
        bind.Single<FirebaseRemoteConfigDefaults>();
        bind.SingleAs<LocalRemoteConfig, IRemoteConfig>();
        bind.Single<LocalAnalytics>();
        bind.Single<FirebaseManager>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<FirebaseInitializationSignal>();
        signals.Declare<SaveDataFirestoreSenderSignal>();
    }
}
