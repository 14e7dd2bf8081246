namespace Quenvell.Game;

/// <summary>
/// Connects <see cref="PlayerHolds"/> to signals. Each change of a hold sends its signal. The same signal from other code creates a hold, which lasts until a
/// signal of this kind releases it.
/// </summary>
public sealed class PlayerHoldSignals(PlayerHolds holds, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private readonly Dictionary<PlayerHoldEnum, Lifetime> _asked = [];
    private object? _told;

    public void Initialize()
    {
        Connect(PlayerHoldEnum.Buttons, static isHeld => new InGameUIInteractableSignal { IsEnabled = !isHeld }, static signal => !signal.IsEnabled);
        Connect(PlayerHoldEnum.Hud, static isHeld => new ToggleInGameUISignal { IsEnabled = !isHeld }, static signal => !signal.IsEnabled);
        Connect(PlayerHoldEnum.LeftMenu, static isHeld => new HideLeftMenuSignal { HideLeftMenu = isHeld }, static signal => signal.HideLeftMenu);
        Connect(PlayerHoldEnum.RightMenu, static isHeld => new HideRightMenuSignal { HideRightMenu = isHeld }, static signal => signal.HideRightMenu);
        Connect(PlayerHoldEnum.Pointer, static isHeld => new ActivateEventSystemSignal { State = !isHeld }, static signal => !signal.State);
        Connect(PlayerHoldEnum.Camera, static isHeld => new BlockCameraSignal { IsCameraBlocked = isHeld }, static signal => signal.IsCameraBlocked);
        Connect(PlayerHoldEnum.Billboards, static isHeld => new BillboardDiegeticsContainerActivateSignal { State = !isHeld }, static signal => !signal.State);
        Connect(PlayerHoldEnum.Damage, static isHeld => new IgnoreDamageSignal { IgnoreDamage = isHeld }, static signal => signal.IgnoreDamage);
        Connect(PlayerHoldEnum.Storage, static isHeld => new PlayerStorageBlockSignal { State = isHeld }, static signal => signal.State);
        ConnectJoystick();
        Hear<ChangeInputStateSignal>(PlayerHoldEnum.Input, static signal => signal.State == InputStateEnum.Block);
    }

    private void ConnectJoystick()
    {
        holds.Follow(PlayerHoldEnum.Joystick, OnJoystick, lifetime);
        Hear<JoystickHideSignal>(PlayerHoldEnum.Joystick, static _ => true);
        Hear<JoystickShowSignal>(PlayerHoldEnum.Joystick, static _ => false);
        Hear<WormholeAnimationEndSignal>(PlayerHoldEnum.Joystick, static _ => false); // The joystick always returns when the player changes the layer.
    }

    private void OnJoystick(bool isHeld)
    {
        if (isHeld) Tell(new JoystickHideSignal());
        else Tell(new JoystickShowSignal());
    }

    private void Connect<T>(PlayerHoldEnum what, Func<bool, T> make, Func<T, bool> isAsked) where T : class
    {
        holds.Follow(what, isHeld => Tell(make(isHeld)), lifetime);
        Hear(what, isAsked);
    }

    private void Tell<T>(T signal) where T : class
    {
        _told = signal;
        signalBus.Fire(signal);
    }

    private void Hear<T>(PlayerHoldEnum what, Func<T, bool> isAsked) where T : class => signalBus.Subscribe<T>(signal =>
    {
        if (ReferenceEquals(signal, _told) || isAsked(signal) == _asked.ContainsKey(what)) return;
        if (_asked.Remove(what, out var hold)) hold.End();
        else _asked[what] = holds.Take(typeof(T).Name, what, lifetime);
    }, lifetime);
}
