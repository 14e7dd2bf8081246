namespace Quenvell.Game;

/// <summary>Answers questions of other features about the income from everything that works without the player. Nothing is paid or changed.</summary>
public sealed class AutomationMediator(Lazy<AutomationManager> automation, Lazy<GravitonIncome> gravitons)
{
    /// <param name="duration">In seconds.</param>
    /// <param name="ignoreMaxEvaluatedTime">Whether to count more time than the player's upgrade allows.</param>
    public AutomationIncomeEvaluationReturnData EvaluateAutomationIncome(double duration, AutomationTypeEnum type, bool ignoreMaxEvaluatedTime) =>
        automation.Value.Evaluate(duration, type, ignoreMaxEvaluatedTime);

    /// <summary>Calculates what a graviton gathers in a layer out of sight.</summary>
    /// <param name="duration">In seconds.</param>
    /// <param name="maxDuration">The longest time that counts, in seconds.</param>
    /// <param name="cycles">A fixed number of cycles, or 0 to calculate the number from the time.</param>
    public AutomationGravitonEvaluationReturnData EvaluateGravitonResources(GravitonData graviton, double duration, float maxDuration, int cycles) =>
        gravitons.Value.Evaluate(graviton, new AutomationEvaluationSettings
        {
            EvaluationDuration = (float)duration,
            OverWriteEvaluatedCyclesCount = cycles,
            MaxEvaluatedDuration = maxDuration,
            AutomationType = AutomationTypeEnum.Offscreen,
        });
}
