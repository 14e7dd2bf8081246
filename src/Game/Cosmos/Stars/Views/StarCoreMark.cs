namespace Quenvell.UI;

/// <summary>
/// Marks its button while a star core waits that the player doesn't know about yet. A bare core counts only if they can pay for one of its remnants.
/// </summary>
public sealed class StarCoreMark : SceneComponent
{
    [Content] private readonly SceneObject _mark = null!;

    private StarMediator _stars = null!;
    private SupernovaRemnants _remnants = null!;
    private SpaceMediator _space = null!;
    private GameTime _time = null!;

    public void Init(StarMediator stars, SupernovaRemnants remnants, SpaceMediator space, GameTime time) =>
        (_stars, _remnants, _space, _time) = (stars, remnants, space, time);

    protected override void Updated()
    {
        if (!_time.IsLookDue()) return;
        if (_space.ShownStar is { CurrentStarState: StarStateEnum.StarCore } seen) _stars.NoticeCores([seen]);
        _mark.Active = _remnants.FindWaitingCores().Any(static core => !core.IsCoreNoticed);
    }
}
