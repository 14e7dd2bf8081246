namespace Quenvell.Game;

public sealed class MagneticFieldsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<MagneticFieldsUpgradesConfiguration>("MagneticFields/MagneticFieldsUpgradesConfiguration");
        bind.Single<MagneticFieldsSpawnerSystem>();
        bind.Single<MagneticFieldsMediator>();
        bind.Single<MagneticFieldUpgrades>();
        bind.Single<MagneticFieldsManager>();
        bind.Single<MagneticFieldSupplies>();
        bind.Single<MagneticFieldPainter>();
        bind.Hud(HudPlaceEnum.Billboards, "MagneticFields/BillboardMagnetic.xml");
        bind.Window<UpgradeMagneticFieldsWindowSignal>("MagneticFields/UpgradeMagneticFieldWindow.xml");
        bind.Mission<GluonFieldFillSignal>(MissionTypeEnum.RefuelGluonField);
        bind.Mission<ProduceQuestSignal>(
            MissionTypeEnum.MagneticFieldProduction, static (mission, signal) => IsAbout(mission, signal.LayerType) ? signal.Value : 0);
        bind.Mission<UpgradeMagneticFieldsSignal, MagneticFieldUpgrades>(
            MissionTypeEnum.UpgradeMagneticField,
            static (_, upgrades) => upgrades.HighestStockLevel is > 0 and var level ? level : null,
            static (mission, signal, upgrades) => upgrades.IsFor(mission, signal) ? 1 : 0);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeMagneticFieldsSignal>();
        signals.Declare<UpgradeMagneticFieldsWindowSignal>();
    }

    private static bool IsAbout(MissionSO mission, LayerTypeEnum layer) =>
        mission.TargetMissionResourceType == (layer == LayerTypeEnum.Atom ? ResourceTypeEnum.Hydrogen : ResourceTypeEnum.Nucleon);
}
