namespace Quenvell.Game;

/// <summary>Who has solved three equations hears of the daily rewards.</summary>
internal sealed class DailyRewardsReason(EquationManager equations) : ITutorialReason
{
    public IEnumerable<TutorialTypeEnum> FindDue()
    {
        if (equations.IsReadyForDailyRewards) yield return TutorialTypeEnum.DailyRewardsTutorial;
    }
}
