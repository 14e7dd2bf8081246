namespace Quenvell.Game;

public static class SignalBusInput
{
    /// <summary>
    /// Enables a map of actions and keeps it enabled until the owner ends. A scene that is still open gives the input to the game when it ends, so this takes
    /// it back.
    /// </summary>
    public static void KeepInput(this SignalBus signalBus, InputMapEnum map, Lifetime owner)
    {
        Enable();
        signalBus.Subscribe<ChangeInputMapSignal>(signal =>
        {
            if (signal.InputMap == InputMapEnum.Game) Enable();
        }, owner);

        void Enable() => signalBus.Fire(new ChangeInputMapSignal { InputMap = map });
    }
}
