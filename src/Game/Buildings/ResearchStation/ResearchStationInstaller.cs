/*
 * Registers the research station's settings, manager, window, billboard, painter and structure,
 * its mission, and the signal that reports finished research.
 */
namespace Quenvell.Game;

public sealed class ResearchStationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StructureSiteSO>("ResearchStation/ResearchStationSite");
        bind.Single<ResearchStationManager>();
        bind.Window("ResearchStation/ResearchStationWindow.xml");
        // Two unlocked compound blueprints already fulfil the mission, one doesn't. After that,
        // finished research counts 1 for a compound, and 0 for an isotope or a type without a
        // blueprint.
        bind.Mission<ResearchStationProductionCompletedSignal, BlueprintMediator>(
            MissionTypeEnum.ResearchBlueprint,
            static (_, blueprints) => blueprints.GetUnlockedCompoundBlueprints().Count() > 1 ? 1 : 0, // One comes from a capsule.
            static (_, signal, blueprints) => blueprints.GetBlueprintSO(signal.BlueprintType) is { IsIsotope: false } ? 1 : 0);
        bind.Hud(HudPlaceEnum.Billboards, "ResearchStation/ResearchStationBillboardDiegetic.xml");
        bind.Single<ResearchStationPainter>();
        bind.World("ResearchStation/ResearchStationStructure.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ResearchStationProductionCompletedSignal>();
    }
}
