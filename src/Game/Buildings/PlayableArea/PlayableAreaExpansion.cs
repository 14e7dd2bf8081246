namespace Quenvell.Game;

/// <summary>Shows the player how their area grows: the camera moves back until all of it is visible, and then the border moves outwards.</summary>
public sealed class PlayableAreaExpansion(PlayerHolds holds, SignalBus signalBus, Waits waits, Lifetime lifetime)
{
    private const double SecondsToDrawBack = 1.2;
    private const double SecondsToWatch = 6.8;
    private const float SecondsToUnlock = 0.5f;

    public bool IsPlaying { get; private set; }

    /// <param name="radius">Radius that the camera must show, in world units.</param>
    /// <param name="grow">Starts the movement of the border.</param>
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
        // From afar, labels would overlap, and a card would cover the growing border.
        var signs = holds.Take(this, PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu | PlayerHoldEnum.Labels | PlayerHoldEnum.Billboards);
        await waits.Milliseconds(SecondsToDrawBack * 1000, lifetime);
        grow();
        signalBus.PlaySound(AudioClipTypeEnum.BuildSphere);
        await waits.Milliseconds(SecondsToWatch * 1000, lifetime);
        signs.End();
        IsPlaying = false;
        signalBus.Fire<PlayableAreaGrownSignal>();
    });
}
