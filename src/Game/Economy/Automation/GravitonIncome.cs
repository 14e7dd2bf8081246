namespace Quenvell.Game;

/// <summary>Calculates what a graviton gathers over a time, and what its field uses up meanwhile. Nothing is changed.</summary>
public sealed class GravitonIncome(GravitonManager gravitons, GenericFieldsManager fields, LayersModel layers, TimeManager timers)
{
    public AutomationGravitonEvaluationReturnData Evaluate(GravitonData graviton, AutomationEvaluationSettings settings)
    {
        if (fields.GetHotSpotDataByGUID(graviton.ParentUID) is not ({ } field, var layer))
            return new AutomationGravitonEvaluationReturnData { OfflineReference = graviton };
        var isAway = settings.AutomationType == AutomationTypeEnum.Offline;
        if (isAway) settings = settings with { EvaluationDuration = settings.EvaluationDuration + BoostedSeconds(field.OwnerUID) };
        var cycles = CyclesOf(graviton, field, settings);
        var amount = AmountPerCycle(graviton);
        var income = new AutomationGravitonEvaluationReturnData
        {
            OfflineReference = graviton,
            ProductionResources = CollectionUtils.MultiplyDictionaryValues(KindsOf(layer, field.FieldType, amount), cycles),
            RequiredResources = CollectionUtils.MultiplyDictionaryValues(SuppliesFor(layer, field.FieldType, amount, isAway), cycles),
        };
        if (isAway) ScaleForAbsence(income);
        return income;
    }

    /// <summary>Returns how long the graviton or its field takes, whichever is slower.</summary>
    public float SecondsPerCycle(GravitonData graviton, HotSpotData field) => Math.Max(
        gravitons.GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionSpeed),
        fields.GetMagneticFieldDataByGUID(field.OwnerUID)?.ProductionTime ?? field.RespawnTime);

    /// <summary>Returns how many particles the graviton gathers in a cycle: what a full field has, or what its storage can take.</summary>
    public int AmountPerCycle(GravitonData graviton) => fields.GetHotSpotDataByGUID(graviton.ParentUID).HotSpot is not { } field
        ? 0
        : Math.Min(
            (int)gravitons.GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.StorageCapacity),
            fields.FindMagneticField(field.OwnerUID)?.Yield ?? field.ParticlesCapacity);

    /// <summary>Returns which resources this many particles of a field are.</summary>
    public Dictionary<ResourceTypeEnum, int> KindsOf(LayerTypeEnum layer, HotSpotFieldTypeEnum field, int count)
    {
        var resources = new Dictionary<ResourceTypeEnum, int>();
        foreach (var (kind, share) in layers.Layers.First(shown => shown.LayerType == layer).Particles.Share(field, count))
            CollectionUtils.AddValueToResources(resources, kind.ResourceType, share);

        return resources;
    }

    private int CyclesOf(GravitonData graviton, HotSpotData field, AutomationEvaluationSettings settings)
    {
        if (settings.OverWriteEvaluatedCyclesCount > 0) return settings.OverWriteEvaluatedCyclesCount;
        var seconds = Math.Max(0, Math.Min(settings.EvaluationDuration, settings.MaxEvaluatedDuration));
        return int.CreateSaturating(MathF.Floor(seconds / SecondsPerCycle(graviton, field)));
    }

    /// <summary>
    /// Returns what a field uses up for this number of particles. As many go into a field as come out, so two atoms take one nucleon and one electron. In an
    /// absence each atom takes both (<see cref="OfflineConversions"/>).
    /// </summary>
    private static Dictionary<ResourceTypeEnum, int> SuppliesFor(LayerTypeEnum layer, HotSpotFieldTypeEnum field, int amount, bool isAway)
    {
        var supplies = HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, field);
        return supplies.ToDictionary(static kind => kind, _ => isAway ? amount : amount / supplies.Length);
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
