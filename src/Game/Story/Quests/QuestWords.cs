using System.Globalization;

namespace Quenvell.Game;

/// <summary>"follow quest 900": does what the open quest asks for until it is claimed. "quests" counts the claimed ones.</summary>
internal sealed class QuestWords : IPlayWords
{
    public IPlayStep? Step(ReadOnlySpan<string> words) =>
        words is ["follow", "quest", var seconds] ? new FollowQuestStep(double.Parse(seconds, CultureInfo.InvariantCulture)) : null;

    public Func<Application, double>? Number(ReadOnlySpan<string> words) =>
        words is ["quests"] ? static game => game.Get<QuestManager>().GetQuestDataList().Count(static quest => quest.Claimed) : null;
}
