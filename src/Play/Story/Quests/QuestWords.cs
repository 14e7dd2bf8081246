namespace Quenvell.Play;

/// <summary>
/// "follow quest 900" works on the open quest until it is claimed. "follow story 1800" plays for that long. The number "quests" counts the claimed ones.
/// </summary>
internal sealed class QuestWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) => words is ["follow", ("quest" or "story") and var what, var seconds]
        ? new FollowQuestStep(PlayScript.Number(seconds), isSession: what == "story")
        : null;

    public Func<Application, double>? Number(ReadOnlySpan<string> words) =>
        words is ["quests"] ? static game => game.Get<QuestManager>().GetQuestDataList().Count(static quest => quest.Claimed) : null;
}
