/*
 * Lets lesson steps act on the player's first star. The public Run looks the star up and passes it
 * to the protected Run of the subclass, which mostly just fires a signal with the star's UID. The
 * signals show or hide billboards and stop or renew the star's timer. Type names the custom action
 * that a subclass carries out.
 */
namespace Quenvell.Game;

/// <summary>A step of a lesson that involves the player's first star. It does nothing while there is none.</summary>
internal abstract class FirstStarAction(TutorialStepCustomActionTypeEnum type, StarMediator stars) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => type;

    public void Run(TutorialStepSO step)
    {
        // Subclasses can rely on a star that isn't null. The step itself isn't passed on, so its
        // settings have no influence here.
        if (stars.GetFirstStarData() is { } star) Run(star);
    }

    protected abstract void Run(StarData star);
}

internal sealed class ShowStarBillboard(StarMediator stars, SignalBus signalBus)
    : FirstStarAction(TutorialStepCustomActionTypeEnum.ShowStarBillboardDiegetic, stars)
{
    protected override void Run(StarData star) => signalBus.Fire(new StarBillboardDiegeticActivateSignal { State = true, UID = star.StarUID });
}

internal sealed class StopStar(StarMediator stars, SignalBus signalBus) : FirstStarAction(TutorialStepCustomActionTypeEnum.StopStarCurrentProcess, stars)
{
    protected override void Run(StarData star) => signalBus.Fire(new StopTimeSignal { Guid = star.StarUID, IsStopped = true });
}

internal sealed class RenewStar(StarMediator stars, SignalBus signalBus) : FirstStarAction(TutorialStepCustomActionTypeEnum.RenewStarCurrentProcess, stars)
{
    protected override void Run(StarData star) => signalBus.Fire(new StopTimeSignal { Guid = star.StarUID, ResetTimestampEnd = true });
}

internal sealed class ShowStarCoreBillboard(StarMediator stars, SpaceMediator space, SignalBus signalBus)
    : FirstStarAction(TutorialStepCustomActionTypeEnum.ShowStarCoreBillboardDiegetic, stars)
{
    /// <summary>
    /// The star on screen takes precedence, and the first star is used only if none is shown. Even
    /// so, nothing happens until a first star exists, because the base class checks that
    /// beforehand.
    /// </summary>
    protected override void Run(StarData star) =>
        signalBus.Fire(new StarCoreBillboardDiegeticActivateSignal { State = true, UID = (space.ShownStar ?? star).StarUID });
}

internal sealed class HideStarCoreBillboard(StarMediator stars, CameraModel camera, SignalBus signalBus)
    : FirstStarAction(TutorialStepCustomActionTypeEnum.HideStarCoreBillboardDiegetic, stars)
{
    protected override void Run(StarData star)
    {
        // State is left at its default here, whereas the action that shows the billboard sets it
        // to true.
        signalBus.Fire(new StarCoreBillboardDiegeticActivateSignal { UID = star.StarUID });
        camera.InvokeSetCameraPosition(star.StarPosition, 1);
    }
}
