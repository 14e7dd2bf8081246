namespace Quenvell.Game;

/// <summary>Reminds the player of the crew while it is at home.</summary>
public sealed class IdleCrew(ExpeditionManager expeditions, WishedIsotope wished, QuestMediator quests)
{
    /// <summary>The mission after which the guide shows expeditions.</summary>
    private const MissionIDTypeEnum OpenedBy = MissionIDTypeEnum.Quest005Mission06;

    /// <summary>Returns null while the crew is under way or unknown to the player.</summary>
    public Promise? Announce() => expeditions.IsAnyExpeditionOngoing || !quests.IsClaimed(OpenedBy) ? null : new Promise(
        PromiseKindEnum.Crew, "Your crew is at home",
        wished.Find() is { Count: > 0 } isotope ? $"A long expedition brings {ResourceTexts.Tell(isotope)}" : "Ready for an expedition");
}
