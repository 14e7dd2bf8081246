namespace Quenvell.Game;

/// <summary>Explains the daily rewards after the third solved equation.</summary>
internal sealed class DailyRewardsLesson(EquationManager equations) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (equations.IsReadyForDailyRewards) due.Add(TutorialTypeEnum.DailyRewardsTutorial);
    }
}
