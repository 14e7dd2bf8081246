namespace Quenvell.Game;

/// <summary>Opens the sites of buildings when the missions, quests and tutorials that lead to them say so.</summary>
public sealed class StructureOpenings(StructureManager structures, StructureSitesSO sites, NewGameSO newGame, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public void Initialize()
    {
        foreach (var structure in newGame.OpenedStructures) structures.OpenSite(structure);
        signalBus.Subscribe<MissionClaimSignal>(signal => Open(site => site.OpenedByMission == signal.MissionIDType), lifetime);
        signalBus.Subscribe<QuestFinishSignal>(signal => Open(site => site.OpenedByQuest == signal.QuestType), lifetime);
        signalBus.Subscribe<TutorialSignal>(OnTutorial, lifetime);
    }

    private void OnTutorial(TutorialSignal signal)
    {
        // A mission without a lesson asks for none, and most sites wait for none.
        if (signal.TutorialTypeToPlay != TutorialTypeEnum.None) Open(site => site.OpenedByTutorial == signal.TutorialTypeToPlay);
    }

    private void Open(Func<StructureSiteSO, bool> isMeant)
    {
        foreach (var (structure, site) in sites.Sites)
        {
            if (isMeant(site)) structures.OpenSite(structure);
        }
    }
}
