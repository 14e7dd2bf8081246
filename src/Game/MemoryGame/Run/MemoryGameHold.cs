namespace Quenvell.MemoryGame;

/// <summary>What a run takes from the game around it. However it ends, all of that is given back.</summary>
public sealed class MemoryGameHold(SignalBus signalBus, Lifetime lifetime) : IInitializable, IDisposable
{
    private bool _isHeld;

    public void Initialize() => signalBus.Subscribe<IgnoreDamageSignal>(OnIgnoreDamage, lifetime);

    public void Take() => Switch(true);

    public void GiveBack() => Switch(false);

    public void Dispose() => GiveBack();

    private void Switch(bool isHeld)
    {
        if (_isHeld == isHeld) return;
        _isHeld = isHeld;
        signalBus.Fire(new IgnoreDamageSignal { IgnoreDamage = isHeld });
        signalBus.Fire(new ToggleInGameUISignal { IsEnabled = !isHeld });
        signalBus.Fire(new BillboardDiegeticsContainerActivateSignal { State = !isHeld });
        signalBus.Fire(new ChangeInputMapSignal { InputMap = isHeld ? InputMapEnum.MemoryGame : InputMapEnum.Game });
        if (isHeld) signalBus.Fire<JoystickHideSignal>();
        else signalBus.Fire<JoystickShowSignal>();
    }

    /// <summary>A lesson that ends meanwhile must not expose him to what flies about in the world.</summary>
    private void OnIgnoreDamage(IgnoreDamageSignal signal)
    {
        if (_isHeld && !signal.IgnoreDamage) signalBus.Fire(new IgnoreDamageSignal { IgnoreDamage = true });
    }
}
