namespace Quenvell.Game;

/// <summary>What others may ask about the income of all that works without the player. Asking changes nothing.</summary>
public sealed class AutomationMediator(Lazy<AutomationManager> automation, Lazy<GravitonIncome> gravitons)
{
    /// <param name="duration">Seconds.</param>
    /// <param name="type">Whether it is reckoned while playing or away.</param>
    /// <param name="ignoreMaxEvaluatedTime">Count more than the player's upgrade allows.</param>
    public AutomationIncomeEvaluationReturnData EvaluateAutomationIncome(double duration, AutomationTypeEnum type, bool ignoreMaxEvaluatedTime) =>
        automation.Value.Evaluate(duration, type, ignoreMaxEvaluatedTime);

    /// <summary>What a graviton gathers out of sight.</summary>
    /// <param name="graviton">Which.</param>
    /// <param name="duration">Seconds.</param>
    /// <param name="maxDuration">No more seconds than these count.</param>
    /// <param name="cycles">So many cycles, whatever the time; 0 reckons them.</param>
    public AutomationGravitonEvaluationReturnData EvaluateGravitonResources(GravitonData graviton, double duration, float maxDuration, int cycles) =>
        gravitons.Value.Evaluate(graviton, new AutomationEvaluationSettings
        {
            EvaluationDuration = (float)duration,
            OverWriteEvaluatedCyclesCount = cycles,
            MaxEvaluatedDuration = maxDuration,
            AutomationType = AutomationTypeEnum.Offscreen,
        });
}
