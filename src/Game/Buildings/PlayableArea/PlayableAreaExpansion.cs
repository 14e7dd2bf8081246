namespace Quenvell.Game;

/// <summary>Shows the player how their area grows: the camera moves back, the border moves outwards, and the camera returns.</summary>
public sealed class PlayableAreaExpansion(PlayerHolds holds, SignalBus signalBus, Waits waits, Lifetime lifetime)
{
    private const double SecondsToDrawBack = 0.7;
    private const double SecondsToReturn = 0.9;
    private const float SecondsToUnlock = 0.5f;

    /// <summary>
    /// The camera moves back as if the area were at most this large, in world units. From there on, <see cref="UniverseView"/> shows the area.
    /// </summary>
    private const float MostVisible = 260;

    public bool IsPlaying { get; private set; }

    /// <summary>Whether the player sees the whole area from afar.</summary>
    public bool IsAfar { get; private set; }

    /// <param name="radius">New radius of the area, in world units.</param>
    /// <param name="grow">Enlarges the area.</param>
    public void Play(float radius, Action grow) => waits.Start(async () =>
    {
        IsPlaying = true;
        signalBus.Fire(new CameraAnimationSignal
        {
            LockPlayerMovement = true,
            LockInGameUI = true,
            UnlockInputDelay = SecondsToUnlock,
            CameraAnimatorType = CameraAnimatorTypeEnum.PlayableAreaBoundaryZoomOut,
            AdditionalData = new AdditionalPlayableAreaBoundaryZoomOutCameraData { PlayableRadius = Math.Min(radius, MostVisible) },
        });
        // From afar, labels would overlap, and a card would cover the growing border.
        var signs = holds.Take(this, PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu | PlayerHoldEnum.Labels | PlayerHoldEnum.Billboards);
        await waits.Seconds(SecondsToDrawBack, lifetime);
        IsAfar = true;
        await waits.Seconds(UniversePainter.SecondsToGrow, lifetime);
        grow();
        await waits.Seconds(UniversePainter.Seconds - UniversePainter.SecondsToGrow, lifetime);
        IsAfar = false;
        await waits.Seconds(SecondsToReturn, lifetime);
        signs.End();
        IsPlaying = false;
        signalBus.Fire<PlayableAreaGrownSignal>();
    });
}
