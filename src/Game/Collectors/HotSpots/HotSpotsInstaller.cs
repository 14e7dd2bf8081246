namespace Quenvell.Game;

public sealed class HotSpotsInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<HeatMapConfigurationSO>("HotSpots/HeatMapConfigurationSO");
        bind.Single<HeatMapManager>();
        bind.Single<GenericFieldsManager>();
        bind.Single<HotSpotGetterManager>();
        bind.Single<FieldsAdapter>();
        bind.Single<FieldParticles>();
        bind.Single<FieldBooster>();
        bind.Single<FieldSpawner>();
        bind.Single<HotSpotParticleSpawnerSystem>();
        bind.Single<HotSpotParticleVelocityRestrictionSystem>();
        bind.Single<HotSpotDebugModel>();
        bind.World("HotSpots/Fields.xml");
        bind.Single<FieldLessons>();
        bind.Debug<HotSpotDebugModel>("Places", "Hot spots", static model => model.IsDrawDebug = !model.IsDrawDebug);
        bind.Debug<HeatMapManager>("Sandbox", "Test map", static heat => heat.IsTestMap = !heat.IsTestMap);
    }
}
