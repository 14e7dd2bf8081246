namespace Quenvell.Game;

/// <summary>Calculates what a graviton gathers over a time, and what its field uses up meanwhile. Nothing is changed.</summary>
public sealed class GravitonIncome(GravitonManager gravitons, GenericFieldsManager fields, LayersModel layers, TimeManager timers)
{
    public AutomationGravitonEvaluationReturnData Evaluate(GravitonData graviton, AutomationEvaluationSettings settings)
    {
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is not { } field)
            return new AutomationGravitonEvaluationReturnData { OfflineReference = graviton };
        var isAway = settings.AutomationType == AutomationTypeEnum.Offline;
        if (isAway) settings = settings with { EvaluationDuration = settings.EvaluationDuration + BoostedSeconds(field.OwnerUID) };
        var gluons = fields.FindMagneticField(field.OwnerUID);
        var cycles = CyclesOf(graviton, gluons?.Data.ProductionTime ?? field.RespawnTime, settings);
        var amount = Math.Min(Capacity(graviton), field.ParticlesCapacity * (gluons?.Products.Length ?? 1));
        var (production, required) = Resources(graviton.ActiveLayer, field.FieldType, amount, isAway);
        var income = new AutomationGravitonEvaluationReturnData
        {
            OfflineReference = graviton,
            ProductionResources = CollectionUtils.MultiplyDictionaryValues(production, cycles),
            RequiredResources = CollectionUtils.MultiplyDictionaryValues(required, cycles),
            FullInventoriesCost = field.FieldType == HotSpotFieldTypeEnum.Magnetic ? cycles : 0,
        };
        if (isAway) ScaleForAbsence(income);
        return income;
    }

    private static int Cycles(float seconds, float ofField, float ofGraviton) =>
        int.CreateSaturating(MathF.Floor(Math.Max(0, seconds) / Math.Max(ofField, ofGraviton)));

    private int CyclesOf(GravitonData graviton, float secondsOfField, AutomationEvaluationSettings settings) => settings.OverWriteEvaluatedCyclesCount > 0
        ? settings.OverWriteEvaluatedCyclesCount
        : Cycles(
            Math.Min(settings.EvaluationDuration, settings.MaxEvaluatedDuration),
            secondsOfField,
            gravitons.GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionSpeed));

    private int Capacity(GravitonData graviton) => (int)gravitons.GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.StorageCapacity);

    /// <summary>
    /// Returns what a field gives and takes for this number of particles. The kinds of atoms share the number by how often each kind appears. As many particles
    /// go into a field as come out, so two atoms take one nucleon and one electron. In an absence each atom takes both (<see cref="OfflineConversions"/>).
    /// </summary>
    private (Dictionary<ResourceTypeEnum, int> Production, Dictionary<ResourceTypeEnum, int> Required) Resources(
        LayerTypeEnum layer, HotSpotFieldTypeEnum field, int amount, bool isAway)
    {
        var production = HotSpotResourceUtils.GetProductionResourcesBasedOnFieldAndLayerTypes(layer, field).ToDictionary(static kind => kind, _ => amount);
        var supplies = HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, field);
        var required = supplies.ToDictionary(static kind => kind, _ => isAway ? amount : amount / supplies.Length);
        if (production.Count > 1)
        {
            var weights = layers.Layers.First(shown => shown.LayerType == layer).Particles
                .Where(particle => production.ContainsKey(particle.ResourceType))
                .ToDictionary(static particle => particle.ResourceType, static particle => (float)particle.SpawnWeight);
            var all = weights.Values.Sum();
            foreach (var kind in production.Keys) production[kind] = (int)(weights.GetValueOrDefault(kind) / all * amount);
        }

        return (production, required);
    }

    /// <summary>Extra seconds of work that a boost of the field has added since the player left.</summary>
    private float BoostedSeconds(string field)
    {
        if (!timers.TryGetBoostTimeDataByUid(field, out var boost) || boost.EndTimeBoost < timers.LastApplicationQuitTime) return 0;
        var seconds = Math.Min(boost.EndTimeBoost, timers.GetDateTimeNowInSeconds) - Math.Max(boost.StartTimeBoost, timers.LastApplicationQuitTime);
        return (float)Math.Max(0, seconds * (boost.BoostValue - 1));
    }

    private void ScaleForAbsence(AutomationGravitonEvaluationReturnData income)
    {
        var factor = gravitons.GetUpgradeValue(income.OfflineReference!, GravitonUpgradeTypeEnum.OfflineCollectionAmountMultiplier) / 100;
        CollectionUtils.MultiplyDictionaryValues(income.ProductionResources, factor);
        CollectionUtils.MultiplyDictionaryValues(income.RequiredResources, factor);
    }
}
