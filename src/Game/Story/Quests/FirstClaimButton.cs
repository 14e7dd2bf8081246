namespace Quenvell.Game;

/// <summary>Who has taken his first reward knows where rewards are.</summary>
internal sealed class FirstClaimButton(QuestMediator quests) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.FirstMissionClaimButton;

    public bool IsKnown => quests.GetMissionByType(MissionIDTypeEnum.Quest001Mission01) is { IsClaimed: true };
}
