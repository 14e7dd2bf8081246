/*
 * Registers the settings, services, scenes, debug commands and mission of the playable area, and
 * declares the signals they exchange. The manager, the expansion and the mediator are single
 * instances, so the billboard, the label and other features see the same level and the same
 * growth.
 */
namespace Quenvell.Game;

public sealed class PlayableAreaInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StructureSiteSO>("PlayableArea/PlayableAreaSite");
        bind.Settings<PlayableAreaConfigurationSO>("PlayableArea/PlayableAreaConfigurationSO");
        bind.Single<PlayableAreaMediator>();
        bind.Single<PlayableAreaManager>();
        bind.Single<PlayableAreaExpansion>();
        bind.Single<HorizonPainter>();
        bind.Single<UniversePainter>();
        bind.Single<PlayableAreaBorderPainter>();
        bind.World("PlayableArea/PlayableAreaBoundary.xml");
        bind.Hud(HudPlaceEnum.Billboards, "PlayableArea/PlayableAreaBillboard.xml");
        bind.World("PlayableArea/PlayableAreaStructure.xml");
        // SetStructureLevel clamps the number, so the level stays as it is at the last one.
        bind.Debug<PlayableAreaManager>("Build", "Area +1", static area => area.SetStructureLevel(area.CurrentStructureLevel + 1));
        bind.Debug<PlayableAreaManager>("Build", "Area as at first", static area => area.SetStructureLevel(0));
        // Starts from the level already reached and counts 1 for an ExpandAreaSignal, which the
        // debug commands don't fire.
        bind.Mission<ExpandAreaSignal, PlayableAreaMediator>(MissionTypeEnum.ExpandArea, static (_, area) => area.GetCurrentAreaLevel(), static (_, _, _) => 1);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ModifyPlayableAreaSignal>();
        signals.Declare<ExpandAreaSignal>();
        signals.Declare<PlayableAreaGrownSignal>();
    }
}
