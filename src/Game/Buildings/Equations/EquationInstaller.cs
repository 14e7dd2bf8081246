/*
 * Registers what the equation structure consists of, from settings, painter and scene to the
 * manager, its tutorials, window and billboard, and declares the two signals that report a solved
 * equation and switch the window.
 */
namespace Quenvell.Game;

public sealed class EquationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    private static readonly Vector3 Blackboard = new(121, 5, -92);

    public void Binds(Bindings bind)
    {
        bind.Settings<StructureSiteSO>("Equations/EquationSite");
        bind.Single<EquationStructurePainter>();
        bind.World("Equations/EquationStructure.xml");
        bind.Settings<EquationSO>("Equations/EquationSO");
        bind.Single<EquationManager>();
        bind.Single<EquationLesson>();
        bind.TutorialReason<DailyRewardsLesson>();
        // Counts solved equations in a span that ends at the mission's equation. A target of 3 up
        // to the fifth equation covers the third to the fifth.
        bind.Mission<EquationClaimSignal, EquationManager>(
            MissionTypeEnum.ClaimEquation,
            static (mission, equations) => equations.CountClaimed(mission.EquationID, mission.TargetMissionValue), countsEach: true);
        bind.Window<EquationWindowSignal>("Equations/EquationWindow.xml");
        bind.Hud(HudPlaceEnum.Billboards, "Equations/EquationBillboard.xml");
        bind.Effect<EquationClaimSignal>(static (effects, _) => effects.Build(Blackboard));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<EquationClaimSignal>();
        signals.Declare<EquationWindowSignal>();
    }
}
