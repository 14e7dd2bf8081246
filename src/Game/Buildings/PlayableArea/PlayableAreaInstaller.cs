namespace Quenvell.Game;

public sealed class PlayableAreaInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<PlayableAreaConfigurationSO>("PlayableArea/PlayableAreaConfigurationSO");
        bind.Single<PlayableAreaMediator>();
        bind.SingleWithInterfaces<PlayableAreaManager>();
        bind.Single<HorizonPainter>();
        bind.World("PlayableArea/PlayableAreaStructure.xml");
        bind.Mission<ExpandAreaSignal, PlayableAreaMediator>(MissionTypeEnum.ExpandArea, static (_, area) => area.GetCurrentAreaLevel() ?? 0, static (_, _, _) => 1);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ModifyPlayableAreaSignal>();
        signals.Declare<ModifyPlayableBubbleBoundarySignal>();
        signals.Declare<PlayableAreaStructureSignal>();
        signals.Declare<ExpandAreaSignal>();
        signals.Declare<SetPlayableAreaBubbleBoundaryVisibleSignal>();
    }
}
