namespace Quenvell.Play;

/// <summary>What a player does when the story is told: he goes for its loose ends, as he went for missions before.</summary>
internal static class LooseErrands
{
    /// <summary>The ending, or a reward, waits behind the quest button.</summary>
    public static bool IsExpected(PlayView view) =>
        view.Get<QuestManager>().IsStoryTold && (view.Get<LooseEnds>().IsEndingDue || view.Get<LooseEnds>().FindUnpaid() is not null);

    public static IEnumerable<MissionSO> FindOpen(PlayView view) => view.Get<LooseEnds>().FindLeft().Select(static end => end.Errand).OfType<Errand>()
        .Select(static errand => new MissionSO { MissionTypeEnum = errand.Kind, TargetMissionResourceType = errand.Resource });

    /// <summary>He buys whatever he can pay.</summary>
    public static void OutgrowSuit(PlayView view)
    {
        foreach (var upgrade in view.Get<UpgradesConfigurationSO>().Upgrades.Keys) if (view.CanBuy(upgrade)) view.Buy(upgrade);
    }
}
