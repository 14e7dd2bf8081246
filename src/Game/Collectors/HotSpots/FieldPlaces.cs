namespace Quenvell.Game;

/// <summary>The fields nearest to the player, for missions that lead to them.</summary>
public sealed class FieldPlaces(
    GenericFieldsManager fields, NearestFields nearest, GravityFieldsManager gravityFields, GravitonMediator gravitons, FieldAutomation automation,
    MagneticFieldsMediator gluonFields, ResourcesMediator resources, PlayerStorageManager storage, GameECSViewsManager views, VisitedField visited,
    Destination destination, TimeManager timers)
{
    /// <summary>Nobody is sent away from what comes so soon, but who is at another field, or on his way there, may feed that first.</summary>
    private const double ShortWait = 30;

    private static readonly MissionWait Awakening =
        new(static () => "Gluon fields sleep until you roll the first number", static () => double.PositiveInfinity);

    /// <summary>In a layer that the player has not seen yet it is enough to go there.</summary>
    public MissionPlace? Find(LayerTypeEnum layer, HotSpotFieldTypeEnum kind) =>
        FindToTend(layer, field => field.FieldType == kind) ?? new MissionPlace(layer, default);

    /// <summary>Where the player fills his storage, whatever with: in his own layer if there are fields, and at one that isn't empty.</summary>
    /// <param name="enough">For so much the way is worth it anyhow.</param>
    public MissionPlace? FindToGather(int enough) => FindFull(views.CurrentLayerType == LayerTypeEnum.Atom ? LayerTypeEnum.Atom : LayerTypeEnum.QGP, enough);

    /// <summary>
    /// A gravity field in the plasma that an upgrade is worth most to: of those that
    /// work by themselves one with the fewest levels, or any before there are some.
    /// </summary>
    public MissionPlace? FindToDeepen()
    {
        var found = FindHumblest(static (field, _) => field.SpawnAmountLevel + field.RespawnTimeLevel) ?? Find(LayerTypeEnum.QGP, HotSpotFieldTypeEnum.Gravity);
        if (found is not { } place || nearest.At(place) is not { } field) return found;
        var canUpgrade = gravityFields.CanUpgrade(field);
        return place with
        {
            Rest = canUpgrade ? nearest.FindRest(field, place.Layer) : null, // Else he gathers there what he lacks.
            TakesAnyLoad = canUpgrade,
            Price = new Dictionary<ResourceTypeEnum, double> { [ResourceTypeEnum.Quark] = gravityFields.CheapestUpgrade(field) },
        };
    }

    /// <summary>One whose graviton has the fewest levels.</summary>
    public MissionPlace? FindToReward() =>
        FindHumblest(static (_, graviton) => graviton.CurrentOfflineCollectionAmountMultiplierLevel + graviton.CurrentStorageCapacityLevel);

    /// <summary>
    /// One that has no such helper yet, in the player's layer if there is one; of any kind unless it is said. Farther out helpers cost more, so it is the
    /// nearest that he can pay, and else the cheapest, for which he is led to what he lacks. A cosmic string takes a graviton: where none waits for it, or he
    /// is at a field that has none yet and can pay both, he builds that first.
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
        return FindPurchase(place with { Rest = nearest.FindRest(site, place.Layer) }, automation.GetPrice(helper, site));

        MissionPlace? FindFirst() => FindFree(StructureTypeEnum.Graviton, kind) is { } first ? first with { FirstStep = "Build a graviton" } : null;

        MissionPlace? FindIn(LayerTypeEnum layer) =>
            FindToTend(layer, field => IsFree(field, helper) && CanPay(field, helper)) ?? nearest.Find(layer, field => IsFree(field, helper), Vector3.Zero);

        bool IsFree(HotSpotData field, StructureTypeEnum wanted) =>
            (kind == HotSpotFieldTypeEnum.None || field.FieldType == kind) && automation.CanBuild(wanted, field);

        bool CanPay(HotSpotData field, StructureTypeEnum wanted) => resources.CheckIfPlayerHasRequiredResources(automation.GetPrice(wanted, field));
    }

    /// <summary>Among the atoms it is one with electrons, since most of what comes next costs them.</summary>
    public MissionPlace? FindForGraviton() =>
        FindFree(StructureTypeEnum.Graviton, views.CurrentLayerType == LayerTypeEnum.Atom ? HotSpotFieldTypeEnum.Gravity : HotSpotFieldTypeEnum.None);

    /// <summary>The place itself once the player can pay there, and before that where he gets the rest of the price.</summary>
    public MissionPlace FindPurchase(MissionPlace place, Dictionary<ResourceTypeEnum, int> price)
    {
        var isCovered = resources.CheckIfPlayerHasRequiredResources(price);
        var work = isCovered ? place with { TakesAnyLoad = true } : FindSupply(price, place.Layer) ?? place;
        return work with { Price = CollectionUtils.ToAmounts(price) };
    }

    /// <summary>A gluon field that waits to be fed, or any before there is one. It takes only what he has at home, so what he lacks comes first.</summary>
    public MissionPlace? FindToFeed(LayerTypeEnum layer)
    {
        if (!gluonFields.IsUnlocked()) return new MissionPlace(layer, default).After(Awakening);
        if (FindLack(layer) is var (lack, price)) return FindMissing(lack, price);
        if (FindGluonField(layer, HotSpotFieldStateEnum.DeliveryResources) is not { } hungry) return Find(layer, HotSpotFieldTypeEnum.Magnetic);
        var site = nearest.At(hungry);
        if (site is not null && CarriesFoodFor(site, layer)) return MissionPlace.Singularity(layer);
        return hungry with { FirstStep = "Feed a gluon field", TakesAnyLoad = true, Rest = site is null ? null : nearest.FindRest(site, layer) };
    }

    /// <summary>A field that yields the resource.</summary>
    /// <param name="resource">That he wants.</param>
    /// <param name="enough">For so much the way is worth it anyhow.</param>
    public MissionPlace? FindSource(ResourceTypeEnum resource, int enough = int.MaxValue) => HotSpotResourceUtils.FindField(resource) switch
    {
        (var layer, HotSpotFieldTypeEnum.Magnetic) => FindGluonField(layer, resource),
        var (layer, _) => FindFull(layer, enough),
        null => null,
    };

    /// <summary>A field that yields what a price still lacks of the resource, or what that field has to be fed with first.</summary>
    /// <param name="resource">That he lacks.</param>
    /// <param name="price">So much of it he needs, with what he has.</param>
    public MissionPlace? FindMissing(ResourceTypeEnum resource, double price)
    {
        var enough = Math.Max(1, int.CreateSaturating(Math.Ceiling(price - Owned(resource))));
        return FindSource(resource, enough) is { } source ? source with { Lack = source.Lack == ResourceTypeEnum.None ? resource : source.Lack } : null;
    }

    /// <summary>Where he gets the rest of a price, which may be in his load already.</summary>
    private MissionPlace? FindSupply(Dictionary<ResourceTypeEnum, int> price, LayerTypeEnum layer)
    {
        foreach (var (resource, amount) in price)
        {
            if (Owned(resource) < amount) return FindMissing(resource, amount);
        }

        return MissionPlace.Singularity(layer);
    }

    /// <summary>A gravity field that is worth the way or fills his storage, else any with a catch, else one that fills up for the player himself.</summary>
    private MissionPlace? FindFull(LayerTypeEnum layer, int enough) =>
        FindGravityField(layer, field => CountCatch(field) is > 0 and var amount
            && (2 * amount >= field.ParticlesCapacity || amount >= Math.Min(enough, storage.FreeSpace)))
        ?? FindGravityField(layer, field => CountCatch(field) > 0 && !IsHere(field))
        ?? FindGravityField(layer, field => gravitons.GetGravitonOn(field.OwnerUID) is null)
        ?? Find(layer, HotSpotFieldTypeEnum.Gravity);

    private MissionPlace? FindGravityField(LayerTypeEnum layer, Func<HotSpotData, bool> isWanted) =>
        nearest.Find(layer, field => field.FieldType == HotSpotFieldTypeEnum.Gravity && isWanted(field));

    /// <summary>What the player gets there now. What circles around a graviton is his only once it has swallowed it, and with a string not even then.</summary>
    private int CountCatch(HotSpotData field) => gravitons.GetGravitonOn(field.OwnerUID) switch
    {
        null => field.ParticlesRemainToCollect,
        { ConnectedConveyorUID.Length: > 0 } => 0,
        var graviton => graviton.CountStored(),
    };

    /// <summary>
    /// One that has made something, else the one that is the first to do so. While that takes long, and others wait to be fed, he is led to one of them, or to
    /// what he lacks for that, if it is near.
    /// </summary>
    private MissionPlace? FindGluonField(LayerTypeEnum layer, ResourceTypeEnum product)
    {
        if (nearest.Find(layer, field => Is(field, HotSpotFieldStateEnum.CollectProducts) && CountCatch(field) > 0) is { } made) return made;
        if (FindNextToEnd(layer) is not { } next || nearest.Find(layer, field => field == next) is not { } place) return FindToFeed(layer);
        var seconds = SecondsToEnd(next);
        var wait = new MissionWait(() => $"{ResourceTexts.NameOf(product, 2)} in {TimeUtils.ToLength((int)Math.Ceiling(seconds))}", () => seconds);
        var other = FindGluonField(layer, HotSpotFieldStateEnum.DeliveryResources) is null ? null : FindToFeed(layer);
        var isFeeding = other is { Lack: ResourceTypeEnum.None, Position: var food }
            && (food == destination.Place?.Position || (visited.Current is { IsHungry: true } here && here.Place == food));
        if (seconds <= ShortWait && !isFeeding) return place with { Wait = wait, FirstStep = "This field is nearly done" };
        if (other is not { } work || work.Layer != layer) return place.After(wait);
        return work with { Wait = wait, FirstStep = work.FirstStep is null ? null : "Feed another gluon field" };
    }

    /// <summary>Null while none is at work.</summary>
    private HotSpotData? FindNextToEnd(LayerTypeEnum layer)
    {
        var (next, least) = ((HotSpotData?)null, double.PositiveInfinity);
        foreach (var field in fields.GetHotSpots(layer))
        {
            if (Is(field, HotSpotFieldStateEnum.Production) && SecondsToEnd(field) is var seconds && seconds < least) (next, least) = (field, seconds);
        }

        return next;
    }

    private double SecondsToEnd(HotSpotData field) => timers.SecondsLeft(field.OwnerUID, CompletedActionTypeEnum.MagneticFieldSpawnParticles);

    /// <summary>Those with a cosmic string want nothing from the player.</summary>
    private MissionPlace? FindGluonField(LayerTypeEnum layer, HotSpotFieldStateEnum state) =>
        nearest.Find(layer, field => Is(field, state));

    private bool Is(HotSpotData field, HotSpotFieldStateEnum state) =>
        field.FieldType == HotSpotFieldTypeEnum.Magnetic && field.FieldState == state
        && gravitons.GetGravitonOn(field.OwnerUID) is not { ConnectedConveyorUID.Length: > 0 };

    /// <summary>What the player has too little of for the gluon field that wants least, and how much of it that takes. Null if he can fill one.</summary>
    private (ResourceTypeEnum Resource, int Price)? FindLack(LayerTypeEnum layer)
    {
        var required = HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic);
        var (lack, least) = (((ResourceTypeEnum, int)?)null, int.MaxValue);
        foreach (var hotSpot in fields.GetHotSpots(layer))
        {
            if (fields.GetMagneticFieldDataByGUID(hotSpot.OwnerUID) is not { } field) continue;
            var (wanted, first) = (0, ((ResourceTypeEnum, int)?)null);
            foreach (var resource in required)
            {
                var missing = field.GetMissing(hotSpot, resource);
                wanted += missing;
                if (Owned(resource) < missing) first ??= (resource, missing);
            }

            if (wanted >= least) continue;
            (least, lack) = (wanted, first);
            if (lack is null) return null;
        }

        return lack;
    }

    /// <summary>What it still wants he can only give once he has unloaded.</summary>
    private bool CarriesFoodFor(HotSpotData site, LayerTypeEnum layer) =>
        fields.GetMagneticFieldDataByGUID(site.OwnerUID) is { } field
        && HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic).Any(resource =>
            field.GetMissing(site, resource) is var missing && resources.ReturnResourceValue(resource) < missing && Owned(resource) >= missing);

    /// <summary>The nearest, unless he is at one already.</summary>
    private MissionPlace? FindToTend(LayerTypeEnum layer, Func<HotSpotData, bool> isMeant) =>
        nearest.Find(layer, field => IsHere(field) && isMeant(field)) ?? nearest.Find(layer, isMeant);

    /// <summary>The player is at it, so that he may as well stay there.</summary>
    private bool IsHere(HotSpotData field) => field == visited.Current;

    private double Owned(ResourceTypeEnum resource) => resources.ReturnResourceValue(resource) + storage.GainAtHome(resource);

    /// <summary>Of the gravity fields in the plasma that have a graviton.</summary>
    private MissionPlace? FindHumblest(Func<HotSpotData, GravitonData, int> levels)
    {
        var least = int.MaxValue;
        foreach (var field in fields.GetHotSpots(LayerTypeEnum.QGP)) least = Math.Min(least, LevelsOf(field));
        return least == int.MaxValue ? null : nearest.Find(LayerTypeEnum.QGP, field => LevelsOf(field) == least);

        int LevelsOf(HotSpotData field) =>
            field.FieldType == HotSpotFieldTypeEnum.Gravity && gravitons.GetGravitonOn(field.OwnerUID) is { } graviton ? levels(field, graviton) : int.MaxValue;
    }
}
