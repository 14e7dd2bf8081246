/*
 * Opens building sites in response to progress signals, and once at the start for progress made
 * before. Each path passes a condition to Open, which tests every site and calls
 * StructureManager.OpenSite for those that match. OpenSite skips a site that has a record, so a
 * repeated trigger changes nothing.
 */
namespace Quenvell.Game;

/// <summary>Opens the sites of buildings when the mission, quest or lesson for them is reached. At the start, opens those that are due already.</summary>
public sealed class StructureOpenings(
    StructureManager structures, StructureSitesSO sites, QuestMediator quests, TutorialManager tutorials, SignalBus signalBus,
    Lifetime lifetime) : IInitializable
{
    public void Initialize()
    {
        Open(IsDue);
        signalBus.Subscribe<MissionClaimSignal>(signal => Open(site => site.OpenedByMission == signal.MissionIDType), lifetime);
        signalBus.Subscribe<QuestFinishSignal>(signal => Open(site => site.OpenedByQuest == signal.QuestType), lifetime);
        signalBus.Subscribe<TutorialSignal>(signal => Open(site => site.OpenedByTutorial == signal.TutorialTypeToPlay), lifetime);
        signalBus.Subscribe<TutorialCompletionSignal>(signal => Open(site => site.OpenedByTutorial == signal.TutorialType), lifetime);
    }

    internal void OpenAll() => Open(static _ => true);

    /// <summary>
    /// One reached condition is enough. A site with none of the three set is never due here.
    /// </summary>
    private bool IsDue(StructureSiteSO site) =>
        (site.OpenedByMission is { } mission && quests.IsClaimed(mission))
        || (site.OpenedByQuest is { } quest && quests.IsClaimed(quest))
        || (site.OpenedByTutorial is { } tutorial && tutorials.IsTutorialDone(tutorial));

    private void Open(Func<StructureSiteSO, bool> isMeant)
    {
        foreach (var (structure, site) in sites.Sites)
        {
            if (isMeant(site)) structures.OpenSite(structure);
        }
    }
}
