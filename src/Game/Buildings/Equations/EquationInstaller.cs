namespace Quenvell.Game;

public sealed class EquationInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StructureSiteSO>("Equations/EquationSite");
        bind.Single<EquationStructurePainter>();
        bind.World("Equations/EquationStructure.xml");
        bind.Settings<EquationSO>("Equations/EquationSO");
        bind.Single<EquationManager>();
        bind.Single<EquationLesson>();
        bind.TutorialReason<DailyRewardsLesson>();
        bind.Mission<EquationClaimSignal, EquationManager>(
            MissionTypeEnum.ClaimEquation,
            static (mission, equations) => equations.CountClaimed(mission.EquationID, mission.TargetMissionValue), countsEach: true);
        bind.Window<EquationWindowSignal>("Equations/EquationWindow.xml");
        bind.Hud(HudPlaceEnum.Billboards, "Equations/EquationBillboard.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<EquationClaimSignal>();
        signals.Declare<EquationWindowSignal>();
    }
}
