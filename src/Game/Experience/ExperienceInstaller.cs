/*
 * Declares on the signal bus the signals for gained experience, level-ups and level progress
 * views, and an optional one for popups.
 */
namespace Quenvell.Game;

public sealed class ExperienceInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ExperienceSignal>();
        signals.Declare<LevelUpSignal>();
        signals.Declare<UpdateLevelProgressViewsSignal>();
        signals.Declare<PopupInformationSignal>(optional: true);
    }
}
