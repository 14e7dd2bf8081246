namespace Quenvell.UI;

/// <summary>
/// Marks its button while a star core waits that the player doesn't know about yet. A bare core counts only if they can pay for one of its remnants.
/// </summary>
public sealed class StarCoreMark : SceneComponent
{
    [Content] private readonly SceneObject _mark = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly SupernovaRemnants _remnants = null!;
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly GameTime _time = null!;

    protected override void Updated()
    {
        if (!_time.IsLookDue()) return;
        if (_space.ShownStar is { CurrentStarState: StarStateEnum.StarCore } seen) _stars.NoticeCores([seen]);
        _mark.Active = _remnants.FindWaitingCores().Any(static core => !core.IsCoreNoticed);
    }
}
