namespace Quenvell.Game;

/// <summary>The loose ends of all features with the player's progress, in the order of their rewards in the settings.</summary>
public sealed class LooseEndProgress(IEnumerable<ILooseEndSource> features, QuestsSO settings)
{
    private LooseEnd[]? _all;

    /// <summary>Called very often, so a loose end is created again only if its progress has changed.</summary>
    public IReadOnlyList<LooseEnd> FindAll()
    {
        _all ??= MakeAll();
        for (var i = 0; i < _all.Length; i++) _all[i] = _all[i].Recount();
        return _all;
    }

    private LooseEnd[] MakeAll()
    {
        var order = settings.LooseEndRewards.Keys.ToList();
        return [.. features.SelectMany(static feature => feature.MakeLooseEnds()).OrderBy(end => order.IndexOf(end.Paid))];
    }
}
