namespace Quenvell.Game;

/// <summary>Answers questions of other features about the income from everything that works without the player. Nothing is paid or changed.</summary>
public sealed class AutomationMediator(AutomationManager automation, GravitonIncome gravitons)
{
    /// <param name="duration">In seconds.</param>
    /// <param name="ignoreMaxEvaluatedTime">Whether to count more time than the player's upgrade allows.</param>
    public AutomationIncomeEvaluationReturnData EvaluateAutomationIncome(double duration, AutomationTypeEnum type, bool ignoreMaxEvaluatedTime) =>
        automation.Evaluate(duration, type, ignoreMaxEvaluatedTime);

    /// <summary>Calculates what a graviton out of sight gathers in one cycle.</summary>
    public AutomationGravitonEvaluationReturnData EvaluateGravitonResources(GravitonData graviton) => gravitons.Evaluate(
        graviton, new AutomationEvaluationSettings { OverWriteEvaluatedCyclesCount = 1, AutomationType = AutomationTypeEnum.Offscreen });
}
