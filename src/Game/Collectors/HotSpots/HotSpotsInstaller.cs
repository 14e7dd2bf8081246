namespace Quenvell.Game;

public sealed class HotSpotsInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<HeatMapConfigurationSO>("HotSpots/HeatMapConfigurationSO");
        bind.Single<HeatMapManager>();
        bind.SingleWithInterfaces<GenericFieldsManager>();
        bind.Single<HotSpotGetterManager>();
        bind.Single<FieldsMediator>();
    }
}
