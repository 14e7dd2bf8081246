namespace Quenvell.Game;

/// <summary>What a camera move keeps from the player. It is taken at once and given back once, however the move ends.</summary>
internal sealed class CameraLocks
{
    private readonly SignalBus _signalBus;
    private bool _holdsPlayer;
    private bool _holdsInterface;

    public CameraLocks(SignalBus signalBus, CameraAnimationSignal signal)
    {
        (_signalBus, _holdsPlayer, _holdsInterface, Delay) = (signalBus, signal.LockPlayerMovement, signal.LockInGameUI, signal.UnlockInputDelay);
        if (_holdsPlayer) signalBus.Fire(new BlockCameraSignal { IsCameraBlocked = true });
        if (!_holdsInterface) return;
        signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.Block });
        signalBus.Fire(new InGameUIInteractableSignal { IsEnabled = false });
        signalBus.Fire<JoystickHideSignal>();
    }

    /// <summary>Seconds from the end of the move until the player can press something again.</summary>
    public float Delay { get; }

    public void ReleasePlayer()
    {
        if (!_holdsPlayer) return;
        _holdsPlayer = false;
        _signalBus.Fire(new BlockCameraSignal { IsCameraBlocked = false });
    }

    public void Release()
    {
        ReleasePlayer();
        if (!_holdsInterface) return;
        _holdsInterface = false;
        _signalBus.Fire(new InGameUIInteractableSignal { IsEnabled = true });
        _signalBus.Fire<JoystickShowSignal>();
        _signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.None });
    }
}
