namespace Quenvell.UI;

/// <summary>The billboard of the entropy structure, which gives way to the thrown die.</summary>
public sealed class EntropyBillboardDiegetic : QuestBillboardDiegetic
{
    [Service] private readonly EntropyManager _entropy = null!;

    protected override void Updated() => Widget.Alpha = _entropy.Throw is { Ended: false } ? 0 : 1;
}
