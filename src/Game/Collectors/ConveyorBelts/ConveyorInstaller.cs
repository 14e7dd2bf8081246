namespace Quenvell.Game;

public sealed class ConveyorInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<ConveyorBeltConfigurationSO>("ConveyorBelts/ConveyorBeltConfigurationSO");
        bind.Single<ConveyorBeltWays>();
        bind.Single<ShownConveyorBelts>();
        bind.Single<ConveyorBeltCargo>();
        bind.Single<ConveyorBeltManager>();
        bind.Single<ConveyorBeltCollectSystem>();
        bind.Single<CosmicStringPainter>();
        bind.Mission<CreateCosmicStringSignal, ConveyorBeltManager>(MissionTypeEnum.CosmicStringOwning, static (_, belts) => belts.ConveyorBeltDataList.Count);
        bind.World("ConveyorBelts/ConveyorBelts.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateCosmicStringSignal>(optional: true);
        signals.Declare<CreateConveyorBeltSignal>();
        signals.Declare<AttachConveyorBeltToGravitonSignal>();
        signals.Declare<ConveyorBeltOperationSignal>();
    }
}
