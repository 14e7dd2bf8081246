/*
 * Registers the experience system with the game: the level settings, the manager, the bar in the
 * player's part of the HUD, a mission and the signals for experience and levels.
 */
namespace Quenvell.Game;

public sealed class ExperienceInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<LevelProgressSO>("Experience/LevelProgressSO");
        bind.Single<ExperienceManager>();
        bind.Hud(HudPlaceEnum.Player, "Experience/ExperienceBar.xml");
        // LevelUpSignal only triggers the update. The mission's value is read from the manager, as
        // the signal's content is ignored.
        bind.Mission<LevelUpSignal, ExperienceManager>(MissionTypeEnum.Exp, static (_, experience) => experience.CurrentPlayerLevel, countsEach: true);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ExperienceSignal>();
        signals.Declare<LevelUpSignal>();
        signals.Declare<UpdateLevelProgressViewsSignal>();
        signals.Declare<PopupInformationSignal>(optional: true);
    }
}
