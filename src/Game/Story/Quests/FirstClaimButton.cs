namespace Quenvell.Game;

/// <summary>Who has taken his first reward knows where rewards are.</summary>
internal sealed class FirstClaimButton(QuestMediator quests) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.FirstMissionClaimButton;

    public bool IsKnown => quests.IsClaimed(MissionIDTypeEnum.Quest001Mission01);
}
