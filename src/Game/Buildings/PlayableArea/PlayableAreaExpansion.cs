namespace Quenvell.Game;

/// <summary>Shows the player how his area grows: the view draws back until all of it is seen, and the border moves out.</summary>
public sealed class PlayableAreaExpansion(PlayerHolds holds, SignalBus signalBus, Waits waits, Lifetime lifetime)
{
    private const double SecondsToDrawBack = 1.2;
    private const double SecondsToWatch = 6.8;
    private const float SecondsToUnlock = 0.5f;

    public bool IsPlaying { get; private set; }

    /// <param name="radius">What is to be seen.</param>
    /// <param name="grow">Lets the border move.</param>
    public void Play(float radius, Action grow) => waits.Start(async () =>
    {
        IsPlaying = true;
        signalBus.Fire(new CameraAnimationSignal
        {
            LockPlayerMovement = true,
            LockInGameUI = true,
            UnlockInputDelay = SecondsToUnlock,
            CameraAnimatorType = CameraAnimatorTypeEnum.PlayableAreaBoundaryZoomOut,
            AdditionalData = new AdditionalPlayableAreaBoundaryZoomOutCameraData { PlayableRadius = radius },
        });
        var signs = holds.Take(this, PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu | PlayerHoldEnum.Labels); // From afar they would lie on each other.
        await waits.Milliseconds(SecondsToDrawBack * 1000, lifetime);
        grow();
        signalBus.Fire(new AudioPlayerSignal { AudioClipType = AudioClipTypeEnum.BuildSphere });
        await waits.Milliseconds(SecondsToWatch * 1000, lifetime);
        signs.End();
        IsPlaying = false;
        signalBus.Fire<PlayableAreaGrownSignal>();
    });
}
