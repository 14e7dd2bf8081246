namespace Quenvell.Play;

/// <summary>The errands of a player whose quests are all done: its loose ends.</summary>
internal static class LooseErrands
{
    /// <summary>The ending, or a reward, waits behind the quest button.</summary>
    public static bool IsExpected(PlayView view) =>
        view.Get<QuestManager>().IsStoryTold && (view.Get<LooseEnds>().IsEndingDue || view.Get<LooseEnds>().FindUnpaid() is not null);

    public static IEnumerable<MissionSO> FindOpen(PlayView view) => view.Get<LooseEnds>().FindLeft().Select(static end => end.Errand).OfType<Errand>()
        .Select(static errand => new MissionSO { MissionTypeEnum = errand.Kind, TargetMissionResourceType = errand.Resource });

    /// <summary>Buys whatever the player can pay.</summary>
    public static void OutgrowSuit(PlayView view)
    {
        foreach (var upgrade in view.Get<UpgradesConfigurationSO>().Upgrades.Keys) if (view.CanBuy(upgrade)) view.Buy(upgrade);
    }
}
