using System.Globalization;

namespace Quenvell.UI;

/// <summary>
/// Shows on a button how many star cores wait that the player doesn't know about yet. A bare core counts only if they can pay for one of its remnants.
/// </summary>
public sealed class StarCoreCount : SceneComponent
{
    [Content] private readonly Widget _countBadge = null!;
    [Content] private readonly Label _countLabel = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly SupernovaRemnants _remnants = null!;
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly GameTime _time = null!;

    protected override void Updated()
    {
        if (!_time.IsLookDue()) return;
        if (_space.ShownStar is { CurrentStarState: StarStateEnum.StarCore } seen) _stars.NoticeCores([seen]);
        var count = _remnants.FindWaitingCores().Count(static core => !core.IsCoreNoticed);
        _countBadge.Active = count > 0;
        _countLabel.Text = count.ToString(CultureInfo.InvariantCulture);
    }
}
