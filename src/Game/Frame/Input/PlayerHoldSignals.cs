namespace Quenvell.Game;

/// <summary>Lets signals hold the player. Such a hold lasts until a signal of the same kind releases it.</summary>
public sealed class PlayerHoldSignals(PlayerHolds holds, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private readonly Dictionary<PlayerHoldEnum, Lifetime> _asked = [];

    public void Initialize()
    {
        Hear<ChangeInputStateSignal>(PlayerHoldEnum.Input, static signal => signal.State == InputStateEnum.Block);
        Hear<ToggleInGameUISignal>(PlayerHoldEnum.Hud, static signal => !signal.IsEnabled);
        Hear<JoystickHideSignal>(PlayerHoldEnum.Joystick, static _ => true);
        Hear<WormholeAnimationEndSignal>(PlayerHoldEnum.Joystick, static _ => false); // The joystick always returns when the player changes the layer.
    }

    private void Hear<T>(PlayerHoldEnum what, Func<T, bool> isAsked) => signalBus.Subscribe<T>(signal =>
    {
        if (isAsked(signal) == _asked.ContainsKey(what)) return;
        if (_asked.Remove(what, out var hold)) hold.End();
        else _asked[what] = holds.Take(typeof(T).Name, what, lifetime);
    }, lifetime);
}
