namespace Quenvell.Game;

/// <summary>Pays for everything that worked for the player during their absence.</summary>
public sealed class AbsenceEarnings(
    AutomationMediator automation, GravitonAbsence gravitons, ProducerAbsence producers, GenericFieldsManager fields, GlobalBoosters boosters,
    TimeManager timers)
{
    /// <param name="away">Length of the absence in seconds. Only a part may count.</param>
    /// <param name="ready">What was completed meanwhile.</param>
    /// <returns>The news for the player, or null if there is none.</returns>
    public AbsenceReport? Pay(double away, IReadOnlyList<Promise> ready)
    {
        var evaluation = automation.EvaluateAutomationIncome(away, AutomationTypeEnum.Offline, ignoreMaxEvaluatedTime: false);
        var tachyons = fields.GetHotSpotDataArray().Count(static field => field.HotSpot.IsTachyonSpawned);
        var haul = gravitons.Pay(evaluation, boosters.MeanFactor(timers.GetDateTimeNowInSeconds - away, evaluation.TotalEvaluatedTime));
        var made = producers.Pay(away, evaluation.MaximumEvaluatedTime);
        made[AbsenceReport.Gravitons] = haul.Income;
        var report = new AbsenceReport(new AbsenceData
        {
            Time = (int)evaluation.TotalEvaluatedTime,
            TimeAway = int.CreateSaturating(away),
            Made = made,
        })
        {
            Ready = ready,
            GravityFieldOfflineTachyonResources = tachyons,
            GravitonOfflineStorageResources = haul.Storages,
            AreStoragesFull = haul.AreStoragesFull,
            GravitonMissingResources = haul.Missing,
        };
        report.Data.Doubling = report.GravitonGains;
        var isNothing = tachyons == 0 && ready.Count == 0
            && report.Paid.Append(haul.Storages).All(static source => source.Values.All(static amount => amount == 0));
        return isNothing ? null : report;
    }
}
