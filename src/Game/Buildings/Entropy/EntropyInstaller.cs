/*
 * Registers what the entropy structure consists of, from settings, painters and scene to the
 * manager, its lesson, windows and debug entries, and declares the signals through which these
 * parts talk.
 */
namespace Quenvell.Game;

public sealed class EntropyInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StructureSiteSO>("Entropy/EntropySite");
        bind.Single<EntropyStructurePainter>();
        bind.Single<DicePainter>();
        bind.World("Entropy/EntropyStructure.xml");
        bind.Settings<EntropySO>("Entropy/EntropySO");
        bind.Single<EntropyManager>();
        bind.Single<EntropyLesson>();
        // Counts found numbers in a span that ends at the mission's number. A target of 2 up to
        // the fourth number covers the third and fourth.
        bind.Mission<ClaimVantorNumberSignal, EntropyManager>(
            MissionTypeEnum.UnlockVantor, static (mission, entropy) => entropy.CountFound(mission.VantorNumberEnum, mission.TargetMissionValue),
            countsEach: true);
        bind.Window<VantorWindowSignal>("Entropy/VantorWindow.xml");
        bind.WindowSignal<OpenVantorWindowAfterClaimedSignal>();
        bind.Hud(HudPlaceEnum.Billboards, "Entropy/EntropyBillboard.xml");
        bind.Debug("Progress", "Next number", static () => new ClaimVantorNumberDebugSignal());
        bind.Debug<SignalBus>("Progress", "All numbers", static signals =>
        {
            // Fires eight times, since None and AllVantorNumberDebug are values too. GoOn stops at
            // one past the last number, so the surplus doesn't move the progress further.
            foreach (var _ in Enum.GetValues<VantorNumberEnum>()) signals.Fire<ClaimVantorNumberDebugSignal>();
        });
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ClaimVantorNumberSignal>();
        signals.Declare<ClaimVantorNumberDebugSignal>();
        signals.Declare<VantorWindowSignal>();
        signals.Declare<OpenVantorWindowAfterClaimedSignal>();
    }
}
