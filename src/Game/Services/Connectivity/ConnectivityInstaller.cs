namespace Quenvell.Game;

public sealed class ConnectivityInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<HttpConnectivityProbe.Settings>("Connectivity/ConnectivitySO");
        bind.SingleAs<HttpConnectivityProbe, IConnectivityProbe>();
        bind.Single<InternetCheckerService>();
    }
}
