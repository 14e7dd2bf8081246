namespace Quenvell.Game;

public sealed class PlayerEquipmentInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PlayerEquipmentOperationSignal>();
        signals.Declare<PlayerEquipmentChangeSignal>();
        signals.Declare<PlayerForceFieldSetEnabledSignal>();
        signals.Declare<PlayerAttributesChangeSignal>();
    }
}
