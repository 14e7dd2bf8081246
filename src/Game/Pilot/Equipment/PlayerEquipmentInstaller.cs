namespace Quenvell.Game;

public sealed class PlayerEquipmentInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<EquipmentItemsSO>("Equipment/EquipmentItemsSO");
        bind.Single<PlayerEquipmentManager>();
        bind.Single<PlayerAttributesManager>();
        bind.Single<JetpackPainter>();
        bind.Settings<BonusEquipmentItemSpawnerSO>("Equipment/BonusEquipmentItemSpawnerSO");
        bind.Single<BonusPlayerEquipmentSpawnerManager>();
        bind.Single<BonusEquipmentItemSpawnerSystem>();
        bind.Single<BonusEquipmentItemCleanerSystem>();
        bind.Single<BonusEquipmentPainter>();
        bind.World("Equipment/BonusEquipment.xml");
        bind.Hud(HudPlaceEnum.Billboards, "Equipment/BonusEquipmentItemBillboard.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PlayerEquipmentOperationSignal>();
        signals.Declare<PlayerEquipmentChangeSignal>();
    }
}
