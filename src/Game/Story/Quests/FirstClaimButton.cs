namespace Quenvell.Game;

/// <summary>The claim button of the first mission. The player knows this button once they have taken the reward.</summary>
internal sealed class FirstClaimButton(QuestMediator quests) : ITutorialButton
{
    public UITypeEnum Type => UITypeEnum.FirstMissionClaimButton;

    public bool IsKnown => quests.IsClaimed(MissionIDTypeEnum.Quest001Mission01);
}
