namespace Quenvell.UI;

/// <summary>The lines of a card that say how often something produces, and what.</summary>
public sealed class CycleYield : SceneComponent
{
    /// <summary>The card has room for this many products. The smallest amounts come first, since these resources are rare.</summary>
    private const int MostProducts = 3;

    [Content] private readonly Label _cycle = null!;
    [Content] private readonly Amounts _yield = null!;

    /// <param name="every">What comes before the time, such as "Every".</param>
    public void Show(string every, double seconds, IReadOnlyDictionary<ResourceTypeEnum, int> yield)
    {
        _cycle.Text = $"{every} {TimeUtils.ToLength(seconds)}";
        _yield.Show(CollectionUtils.ToAmounts(yield.OrderBy(static made => made.Value).Take(MostProducts)), "+");
    }
}
