namespace Quenvell.Game;

/// <summary>What several capsules held together.</summary>
public sealed class CapsuleHaul
{
    private const int MostHighlights = 3;

    private readonly List<BaseDropRewardData> _drops = [];
    private int _golden;
    private int _others;

    public IReadOnlyList<BaseDropRewardData> Drops => _drops;

    /// <summary>What was special in the golden capsules.</summary>
    public IReadOnlyList<BaseDropRewardData> Treasures => Join(_drops.Where(static drop => drop.IsTreasure));

    /// <summary>Everything else. The best finds come first: blueprints, then what somebody needs.</summary>
    public IReadOnlyList<BaseDropRewardData> Others => [.. Join(_drops.Where(static drop => !drop.IsTreasure)).OrderByDescending(RankOf)];

    /// <summary>
    /// The finds that come out of the capsule, each for a look of its own. The best one comes last and stays in sight. There is always at least one.
    /// </summary>
    public IReadOnlyList<BaseDropRewardData> Highlights =>
        [.. Treasures.Concat(Others).TakeWhile(static (find, index) => index == 0 || (index < MostHighlights && RankOf(find) > 0)).Reverse()];

    public bool HasGolden => _golden > 0;

    public string Title => $"From {_golden + _others} capsules{(_golden == 0 ? "" : $", {_golden} of them golden")}";

    /// <summary>
    /// Adds up the amounts of each resource and the levels of each upgrade. Treasures stay apart from other finds. The drops keep their order.
    /// </summary>
    public static List<BaseDropRewardData> Join(IEnumerable<BaseDropRewardData> drops)
    {
        var joined = new List<BaseDropRewardData>();
        foreach (var drop in drops)
        {
            var same = joined.FindIndex(first => first.With(drop) is not null);
            if (same >= 0) joined[same] = joined[same].With(drop)!;
            else joined.Add(drop);
        }

        return joined;
    }

    public void Add(IReadOnlyList<BaseDropRewardData> drops)
    {
        _drops.AddRange(drops);
        if (drops.Any(static drop => drop.IsTreasure)) _golden++;
        else _others++;
    }

    private static int RankOf(BaseDropRewardData find) => find switch
    {
        { IsTreasure: true } => 3,
        BlueprintDropRewardData => 2,
        { Note.Length: > 0 } => 1,
        _ => 0,
    };
}
