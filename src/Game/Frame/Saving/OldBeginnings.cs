namespace Quenvell.Game;

/// <summary>
/// Games that began before quests and lessons could be played have all of them behind them, and would never see any.
/// They are set aside, and the player begins anew. Settings stay.
/// </summary>
internal static class OldBeginnings
{
    private const string Quests = nameof(SaveFileEnum.Quests);
    private const string QuestList = "QuestManager_questDataList";
    private const string Mark = "QuestManager_beginning";

    public static void SetAside(SaveStore store, ILogger logger)
    {
        // Without its list the file is lost or damaged, which says nothing about the others.
        if (store.TryGet(Quests, QuestList, typeof(List<QuestData>), out _) && !store.TryGet(Quests, Mark, typeof(object), out _))
        {
            logger.LogWarning("The saved game is from before the first quest. It is set aside in files that end in .old, and a new one begins.");
            // The quests tell that the game is an old one, so they go last: after a crash the next start sets aside what is left.
            foreach (var file in Enum.GetNames<SaveFileEnum>().Except([Quests, nameof(SaveFileEnum.Audio)]).Append(Quests)) store.SetAside(file);
        }

        store.Put(Quests, Mark, 1, typeof(int));
    }
}
