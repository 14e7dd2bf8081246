namespace Quenvell.Game;

/// <summary>Shows the player how their area grows: the screen is covered, the whole area appears from afar and grows, and the screen is covered again.</summary>
public sealed class PlayableAreaExpansion(PlayerHolds holds, SignalBus signalBus, Waits waits, Lifetime lifetime)
{
    private const double SecondsToGrow = 3;
    private const double SecondsToWatch = 5.5;
    private const float SecondsToUnlock = 2;
    private const PlayerHoldEnum Hidden =
        PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu | PlayerHoldEnum.Labels | PlayerHoldEnum.Gauge | PlayerHoldEnum.Billboards;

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
        var covers = new Lifetime();
        signalBus.Subscribe<TransitionSignalTriggerSignal>(() => OnCovered(covers), covers);
        signalBus.Fire<TransitionFadeoutStartSignal>();
        holds.Take(this, Hidden, covers);
        await waits.Seconds(SecondsToGrow, lifetime);
        grow();
        await waits.Seconds(SecondsToWatch, lifetime);
        signalBus.Fire<TransitionFadeoutStartSignal>();
    });

    /// <summary>Changes the picture while nothing is visible.</summary>
    private void OnCovered(Lifetime covers)
    {
        IsAfar = !IsAfar;
        if (IsAfar) return;
        covers.End();
        IsPlaying = false;
        signalBus.Fire<PlayableAreaGrownSignal>();
    }
}
