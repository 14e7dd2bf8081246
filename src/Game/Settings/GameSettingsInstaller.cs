namespace Quenvell.Game;

public sealed class GameSettingsInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ApplySettingsChangesSignal>();
        signals.Declare<VibrationSignal>();
    }
}
