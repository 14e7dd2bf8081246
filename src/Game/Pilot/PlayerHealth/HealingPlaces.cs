namespace Quenvell.Game;

/// <summary>Finds places where the player can be healed.</summary>
public sealed class HealingPlaces(
    StructurePlaces buildings, FieldPlaces fields, PlayerHealthManager health, HealingStructureCollectModel pods, ResourcesMediator wallet,
    QuestMediator quests, GameECSViewsManager views, FieldDanger danger)
{
    /// <summary>
    /// The med pod of the current layer if the player can pay there and needs it, because of low health or because of the damage at the next place. Otherwise
    /// null.
    /// </summary>
    /// <param name="next">The place where the player will collect next.</param>
    /// <param name="isBoundForIt">Whether the player has chosen to go there. Then only the damage at that place counts, not low health.</param>
    public MissionPlace? FindUrgent(MissionPlace? next, bool isBoundForIt) =>
        IsHealthNeeded(next, isBoundForIt) && buildings.FindBuilding(StructureTypeEnum.HealingStructure) is { } pod && pod.Layer == views.CurrentLayerType
        && CountHealing().Health > 0
            ? pod
            : null;

    /// <summary>Returns what the player pays in the med pod now, such as "574 electrons".</summary>
    public string TellPrice() => ResourceTexts.Tell(pods.ResourceType, CountHealing().Cost);

    /// <summary>
    /// The next place for a mission that asks for healing. A healthy player is first sent to harmful atoms, and one who can't pay for the healing to the
    /// missing resource. Returns null until there is a med pod.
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

    private (int Health, int Cost) CountHealing() =>
        health.CalculateHealing(int.CreateSaturating(wallet.ReturnResourceValue(pods.ResourceType)));

    private bool IsHealthNeeded(MissionPlace? next, bool isBoundForIt) =>
        !health.IsDead && ((health.IsLow && !isBoundForIt) || (next is { } place && !health.CanSpare(danger.Count(place))));
}
