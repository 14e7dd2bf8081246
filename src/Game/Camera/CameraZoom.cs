namespace Quenvell.Game;

/// <summary>
/// Brings the camera nearer or farther. A zoom starts where the camera is; a newer one takes over,
/// while the older still says when it would have been done, since somebody may wait for it.
/// </summary>
internal sealed class CameraZoom(CameraRig rig, Tweens tweens, SignalBus signalBus, Lifetime owner)
{
    private int _latest;

    public void Set(float distance)
    {
        _latest++;
        rig.Distance = rig.DistanceGoal = distance;
    }

    public void Start(float distance, float seconds)
    {
        var zoom = ++_latest;
        rig.DistanceGoal = distance;
        tweens.Value(rig.Distance, distance, seconds, now => { if (zoom == _latest) rig.Distance = now; }, owner)
            .Eased(Ease.Linear)
            .WhenDone(signalBus.Fire<ZoomEndSignal>);
        if (seconds <= GameTime.TickSeconds) return;
        tweens.Sequence(owner)
            .Wait(seconds / 4).Call(signalBus.Fire<ZoomInQuarterOfDurationSignal>)
            .Wait(seconds / 4).Call(signalBus.Fire<ZoomInMiddleOfDurationSignal>);
    }
}
