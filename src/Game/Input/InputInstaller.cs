/*
 * Declares the signals for input maps, input state, the event system and the joystick;
 * InputManager listens to two of them.
 */
namespace Quenvell.Game;

public sealed class InputInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangeInputMapSignal>();
        signals.Declare<ChangeInputStateSignal>();
        signals.Declare<ActivateEventSystemSignal>();
        signals.Declare<JoystickMoveSignal>();
        signals.Declare<JoystickHideSignal>();
        signals.Declare<JoystickShowSignal>();
    }
}
