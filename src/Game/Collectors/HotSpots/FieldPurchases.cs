namespace Quenvell.Game;

/// <summary>Finds fields for which the player can buy a helper or an upgrade.</summary>
public sealed class FieldPurchases(
    FieldPlaces places, GenericFieldsManager fields, NearestFields nearest, GravityFieldsManager gravityFields,
    MagneticFieldUpgrades gluonUpgrades, GravitonMediator gravitons, FieldAutomation automation, ResourcesMediator wallet, GameECSViewsManager views,
    VisitedField visited)
{
    /// <summary>
    /// Returns the gravity field in the plasma that gains most from an upgrade: one with a graviton and the fewest levels, or any field if none has a graviton.
    /// If the player can't pay for it, returns where to get the missing quarks.
    /// </summary>
    public MissionPlace? FindToDeepen()
    {
        var found = FindHumblest(static (field, _) => field.SpawnAmountLevel + field.RespawnTimeLevel)
            ?? places.Find(LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Gravity);
        return found is { } place && nearest.At(place) is { } field ? FindUpgrade(place, field, gravityFields.CheapestUpgrade(field)) : found;
    }

    /// <summary>
    /// Returns a gluon field in the plasma whose stock the player can enlarge, if possible one whose graviton has none yet. If they can't pay for that,
    /// returns where to get the missing quarks.
    /// </summary>
    public MissionPlace? FindToStock()
    {
        var found = nearest.Find(LayerTypeEnum.QGP, HasHungryGraviton) ?? places.Find(LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Magnetic);
        return found is { } place && nearest.At(place) is { } field
            ? FindUpgrade(place, field, gluonUpgrades.StateOf(field, MagneticFieldsUpgradeTypeEnum.Stock).QuarkCost)
            : found;

        bool HasHungryGraviton(HotSpotData field) =>
            field.FieldType == HotSpotFieldTypeEnum.Magnetic && gravitons.GetGravitonOn(field.OwnerUID) is not null && !gluonUpgrades.HasStock(field);
    }

    /// <summary>Returns a gravity field in the plasma whose graviton has the fewest levels.</summary>
    public MissionPlace? FindToReward()
    {
        var found = FindHumblest(static (_, graviton) => graviton.CurrentOfflineCollectionAmountMultiplierLevel + graviton.CurrentStorageCapacityLevel);
        return found is { } place && nearest.At(place) is { } field ? place with { Rest = nearest.FindRest(field, place.Layer) } : found;
    }

    /// <summary>
    /// Returns the nearest field without this helper that the player can pay for, in their own layer if possible; otherwise the cheapest one, or where to get
    /// the missing resources. If the player should build a graviton before the cosmic string, returns a field for the graviton.
    /// </summary>
    public MissionPlace? FindFree(StructureTypeEnum helper, HotSpotFieldTypeEnum kind = HotSpotFieldTypeEnum.None)
    {
        if (!automation.IsUnlocked(helper)) return null;
        var isString = helper == StructureTypeEnum.ConveyorBelt;
        if (isString && visited.Current is { } here && IsFree(here, StructureTypeEnum.Graviton)
            && CanPay(here, StructureTypeEnum.Graviton) && CanPay(here, helper))
        {
            return FindFirst();
        }

        if ((FindIn(views.CurrentLayerType) ?? FindIn(LayerTypeEnum.QGP)) is not { } place) return isString ? FindFirst() : null;
        if (nearest.At(place) is not { } site) return place;
        return places.FindPurchase(place with { Rest = nearest.FindRest(site, place.Layer) }, automation.GetPrice(helper, site));

        MissionPlace? FindFirst() => FindFree(StructureTypeEnum.Graviton, kind) is { } first ? first with { FirstStep = "Build a graviton" } : null;

        MissionPlace? FindIn(LayerTypeEnum layer) =>
            places.FindToTend(layer, field => IsFree(field, helper) && CanPay(field, helper))
            ?? nearest.Find(layer, field => IsFree(field, helper), Vector3.Zero);

        bool IsFree(HotSpotData field, StructureTypeEnum wanted) =>
            (kind == HotSpotFieldTypeEnum.None || field.FieldType == kind) && automation.CanBuild(wanted, field);

        bool CanPay(HotSpotData field, StructureTypeEnum wanted) => wallet.CheckIfPlayerHasRequiredResources(automation.GetPrice(wanted, field));
    }

    /// <summary>
    /// Returns a gravity field that would bring this resource home by itself if the player built what it still lacks, and they can pay for that. Null if there
    /// is none.
    /// </summary>
    public MissionPlace? FindToAutomate(ResourceTypeEnum resource)
    {
        if (!automation.IsUnlocked(StructureTypeEnum.ConveyorBelt)) return null;
        if (HotSpotResourceUtils.FindField(resource) is not (var layer, HotSpotFieldTypeEnum.Gravity)) return null;
        if (nearest.Find(layer, CanAutomate, Vector3.Zero) is not { } place) return null;
        return place with { Rest = nearest.FindRest(nearest.At(place)!, layer) };

        bool CanAutomate(HotSpotData field)
        {
            if (field.FieldType != HotSpotFieldTypeEnum.Gravity || automation.IsBuilt(StructureTypeEnum.ConveyorBelt, field)) return false;
            var price = automation.GetPrice(StructureTypeEnum.ConveyorBelt, field);
            if (!automation.IsBuilt(StructureTypeEnum.Graviton, field))
                price = CollectionUtils.AddDictionaryByKeys(price, automation.GetPrice(StructureTypeEnum.Graviton, field));
            return wallet.CheckIfPlayerHasRequiredResources(price);
        }
    }

    /// <summary>Prefers a field with quarks or electrons, since most things that come next cost more of these than gluon fields make.</summary>
    public MissionPlace? FindForGraviton() =>
        FindFree(StructureTypeEnum.Graviton, HotSpotFieldTypeEnum.Gravity) ?? FindFree(StructureTypeEnum.Graviton);

    private MissionPlace FindUpgrade(MissionPlace place, HotSpotData field, int quarks) =>
        places.FindPurchase(place with { Rest = nearest.FindRest(field, place.Layer) }, new() { [ResourceTypeEnum.Quark] = quarks });

    /// <summary>Returns the nearest gravity field in the plasma with a graviton and the lowest levels.</summary>
    private MissionPlace? FindHumblest(Func<HotSpotData, GravitonData, int> levels)
    {
        var least = int.MaxValue;
        foreach (var field in fields.GetHotSpots(LayerTypeEnum.QGP)) least = Math.Min(least, LevelsOf(field));
        return least == int.MaxValue ? null : nearest.Find(LayerTypeEnum.QGP, field => LevelsOf(field) == least);

        int LevelsOf(HotSpotData field) =>
            field.FieldType == HotSpotFieldTypeEnum.Gravity && gravitons.GetGravitonOn(field.OwnerUID) is { } graviton ? levels(field, graviton) : int.MaxValue;
    }
}
