/*
 * Registers the health feature with the game: the damage settings, the two managers, the bar, the
 * return window, the vignette and the signals that they exchange.
 */
namespace Quenvell.Game;

public sealed class PlayerHealthInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<DamageConfigurationSO>("PlayerHealth/DamageConfigurationSO");
        bind.Single<PlayerHealthManager>();
        bind.Single<PlayerDamageManager>();
        bind.Hud(HudPlaceEnum.Player, "PlayerHealth/HealthBar.xml");
        bind.Window<PlayerRespawnWindowSignal>("PlayerHealth/PlayerRespawnWindow.xml");
        bind.World("PlayerHealth/DamageVignette.xml");
        // Only gains advance a healing mission: +5 counts as 5, while a loss of 5 counts as 0 and
        // takes no progress away.
        bind.Mission<ChangePlayerHealthSignal>(MissionTypeEnum.Healing, static (_, signal) => Math.Max(0, signal.HealthValue));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangePlayerHealthSignal>();
        signals.Declare<UpdateHealthPlayerViewsSignal>();
        signals.Declare<ChangeHealingStructureAnimationTypeSignal>();
        signals.Declare<ParticleDamageSignal>();
        signals.Declare<StarDamageSignal>();
        signals.Declare<ReceivedDamageSignal>();
    }
}
