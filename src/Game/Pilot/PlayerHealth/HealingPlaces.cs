namespace Quenvell.Game;

/// <summary>Where the player gets better.</summary>
public sealed class HealingPlaces(
    StructurePlaces buildings, FieldPlaces fields, PlayerHealthManager health, HealingStructureCollectModel pods, ResourcesMediator wallet,
    QuestMediator quests, GameECSViewsManager views, FieldDanger danger)
{
    /// <summary>
    /// The med pod among the atoms, while the player can pay there and has little health left, or would have next to none after what he is about to gather.
    /// </summary>
    /// <param name="next">Where he works next.</param>
    /// <param name="isBoundForIt">He has chosen to go there, and only what would hurt him there may hold him up.</param>
    public MissionPlace? FindUrgent(MissionPlace? next, bool isBoundForIt) =>
        IsHealthNeeded(next, isBoundForIt) && buildings.FindBuilding(StructureTypeEnum.HealingStructure) is { } pod && pod.Layer == views.CurrentLayerType
        && health.CalculateHealing(int.CreateSaturating(wallet.ReturnResourceValue(pods.ResourceType))).Health > 0
            ? pod
            : null;

    /// <summary>
    /// For missions that ask for it. Whoever is well has to meet some atoms first, and who can't pay for the rest of the mission gets what he lacks. Null until
    /// there is a med pod.
    /// </summary>
    public MissionPlace? Find(Errand errand)
    {
        if (buildings.FindBuilding(StructureTypeEnum.HealingStructure) is not { } pod) return null;
        if (!health.IsFullHealth)
        {
            var missing = errand.Amount - (quests.GetMissionByType(errand.Mission)?.CurrentTargetMissionValue ?? 0);
            return fields.FindPurchase(pod, new() { [pods.ResourceType] = health.CostOf(missing) });
        }

        if (fields.FindSource(ResourceTypeEnum.Hydrogen) is not { } atoms) return pod;
        return atoms.Lack == ResourceTypeEnum.None ? atoms with { FirstStep = "Get a few scratches first" } : atoms;
    }

    private bool IsHealthNeeded(MissionPlace? next, bool isBoundForIt) =>
        !health.IsDead && ((health.IsLow && !isBoundForIt) || (next is { } place && !health.CanSpare(danger.Count(place))));
}
