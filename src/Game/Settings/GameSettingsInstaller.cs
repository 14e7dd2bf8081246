namespace Quenvell.Game;

public sealed class GameSettingsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<SocialMediaLinksSO>("Settings/SocialMediaLinksSO");
        bind.SingleWithInterfaces<GameSettingsManager>();
        bind.SingleWithInterfaces<VibrationManager>();
        bind.Window("Settings/GameSettingsWindow.xml");
        bind.Hud(HudPlaceEnum.Menu, "Settings/SettingsButton.xml", order: 90);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ApplySettingsChangesSignal>();
        signals.Declare<VibrationSignal>();
    }
}
