namespace Quenvell.Game;

public sealed class CivilizationInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CreateCivilizationSignal>();
        signals.Declare<RequiredCivilizationTaskSignal>();
        signals.Declare<CivilizationConfigurationWindowSignal>();
        signals.Declare<CivilizationDetailsWindowSignal>();
    }
}
