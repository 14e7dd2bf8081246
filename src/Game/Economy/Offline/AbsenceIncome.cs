namespace Quenvell.Game;

/// <summary>Pays the income of a whole absence.</summary>
public sealed class AbsenceIncome(
    AutomationMediator automation, GravitonAbsence gravitons, ProducerAbsence producers, GenericFieldsManager fields, GlobalBoosters boosters, TimeManager timers)
{
    /// <summary>Pays as if the player had been away for this many seconds until now. Returns what there is to tell them.</summary>
    public OpenOfflineRewardsWindowSignal Pay(double away)
    {
        var evaluation = automation.EvaluateAutomationIncome(away, AutomationTypeEnum.Offline, ignoreMaxEvaluatedTime: false);
        var (income, storages) = gravitons.Pay(evaluation, boosters.MeanFactor(timers.GetDateTimeNowInSeconds - away, evaluation.TotalEvaluatedTime));
        return new OpenOfflineRewardsWindowSignal
        {
            GravityFieldOfflineTachyonResources = fields.GetHotSpotDataArray().Count(static field => field.HotSpot.IsTachyonSpawned),
            GravitonOfflineResources = income,
            GravitonOfflineStorageResources = storages,
            ProducerOfflineResources = producers.Pay(away, evaluation.MaximumEvaluatedTime),
            Time = (int)evaluation.TotalEvaluatedTime,
        };
    }
}
