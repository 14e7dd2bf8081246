namespace Quenvell.Game;

/// <summary>Who has solved three equations hears of the daily rewards.</summary>
internal sealed class DailyRewardsLesson(EquationManager equations) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (equations.IsReadyForDailyRewards) due.Add(TutorialTypeEnum.DailyRewardsTutorial);
    }
}
