namespace Quenvell.Game;

/// <summary>What several capsules held together.</summary>
public sealed class CapsuleHaul
{
    private const int MostHighlights = 3;

    private readonly List<BaseDropRewardData> _drops = [];
    private int _golden;
    private int _others;

    /// <summary>The best finds come first: blueprints, then what somebody needs, then what golden capsules held.</summary>
    public IReadOnlyList<BaseDropRewardData> Finds => [.. Join(_drops).OrderByDescending(RankOf)];

    /// <summary>The finds that come out of the capsule, each for a look of its own. There is always at least one.</summary>
    public IReadOnlyList<BaseDropRewardData> Highlights =>
        [.. Finds.TakeWhile(static (find, index) => index == 0 || (index < MostHighlights && IsSpecial(find)))];

    public bool HasGolden => _golden > 0;

    public string Title => _golden == 0 ? $"{_others} capsules held" : $"{_golden} golden and {_others} other capsules held";

    /// <summary>Adds up the amounts of each resource. The drops keep their order.</summary>
    public static List<BaseDropRewardData> Join(IEnumerable<BaseDropRewardData> drops)
    {
        var joined = new List<BaseDropRewardData>();
        foreach (var drop in drops)
        {
            var same = joined.FindIndex(first => first is ResourceDropRewardData && first.ResourceType == drop.ResourceType);
            if (drop is ResourceDropRewardData more && same >= 0) joined[same] = ((ResourceDropRewardData)joined[same]).With(more);
            else joined.Add(drop);
        }

        return joined;
    }

    /// <summary>Whether the find is more than a resource that capsules often hold.</summary>
    public static bool IsSpecial(BaseDropRewardData find) => RankOf(find) > 0;

    /// <summary>Adds the drops of one capsule.</summary>
    public void Add(IReadOnlyList<BaseDropRewardData> drops)
    {
        _drops.AddRange(drops);
        if (drops[0].IsGolden) _golden++;
        else _others++;
    }

    private static int RankOf(BaseDropRewardData find) => find switch
    {
        BlueprintDropRewardData => 3,
        { Note.Length: > 0 } => 2,
        { IsGolden: true } => 1,
        _ => 0,
    };
}
