namespace Quenvell.Game;

/// <summary>Finds fields where the player gets what they lack, and gluon fields that wait for supplies.</summary>
public sealed class FieldPlaces(
    GenericFieldsManager fields, NearestFields nearest, HungryFields hungryFields, GravitonMediator gravitons, MagneticFieldsMediator gluonFields,
    PlayerMeans means, PlayerStorageManager storage, GameECSViewsManager views, VisitedField visited, Destination destination, TimeManager timers,
    ExpectedIncome income, QuestMediator quests)
{
    /// <summary>The player is asked to wait at a gluon field that finishes within these seconds, unless they are about to feed another one.</summary>
    private const double ShortWait = 10;

    /// <summary>With this number of busy gluon fields, the player is asked to feed another one only if these don't make enough.</summary>
    private const int Busy = 2;

    /// <summary>The player needn't feed gluon fields for what comes by itself within these seconds.</summary>
    private const double Soon = 480;

    /// <summary>A resting player is led to another field than before only if it yields this many times as much for their time.</summary>
    private const int FarBetter = 3;

    private static readonly MissionWait Awakening =
        new(static () => "Gluon fields sleep until you roll the first number", static () => double.PositiveInfinity);

    /// <summary>Returns a field of this kind, or only the layer if the player hasn't been there yet.</summary>
    public MissionPlace? Find(LayerTypeEnum layer, HotSpotFieldTypeEnum kind) =>
        FindToTend(layer, field => field.FieldType == kind) ?? new MissionPlace(layer, default);

    /// <summary>Prefers the field that the player is visiting, then the nearest one.</summary>
    public MissionPlace? FindToTend(LayerTypeEnum layer, Func<HotSpotData, bool> isMeant) =>
        nearest.Find(layer, field => IsHere(field) && isMeant(field)) ?? nearest.Find(layer, isMeant);

    /// <summary>Returns a gravity field where the player can fill their storage, in their own layer if it has fields.</summary>
    /// <param name="enough">A field with this many particles is worth the way even if it is less than half full.</param>
    public MissionPlace? FindToGather(int enough) => FindFull(views.CurrentLayerType == LayerTypeEnum.Atom ? LayerTypeEnum.Atom : LayerTypeEnum.QGP, enough);

    /// <summary>Returns a gravity field in the player's layer that has something to collect now, or null.</summary>
    public MissionPlace? FindFilled() => FindFilled(views.CurrentLayerType, int.MaxValue);

    /// <summary>Returns the place itself if the player can pay the price, otherwise where to get the missing resources.</summary>
    public MissionPlace FindPurchase(MissionPlace place, Dictionary<ResourceTypeEnum, int> price)
    {
        var work = means.Cover(price).HasAll ? place with { TakesAnyLoad = true } : FindSupply(price, place.Layer) ?? place;
        return work with { Price = CollectionUtils.ToAmounts(price) };
    }

    /// <summary>
    /// Returns a gluon field that waits for supplies, or any gluon field if none does. If the player lacks the supplies, returns where to get them, or the
    /// singularity if they only have to unload.
    /// </summary>
    /// <param name="enough">A field that makes more than this isn't any better.</param>
    public MissionPlace? FindToFeed(LayerTypeEnum layer, int enough = 1)
    {
        if (!gluonFields.IsUnlocked()) return new MissionPlace(layer, default).After(Awakening);
        if (hungryFields.FindLack(layer) is var (lack, price)) return FindMissing(lack, price);
        if (hungryFields.Find(layer, enough) is not { } hungry) return Find(layer, HotSpotFieldTypeEnum.Magnetic);
        var site = nearest.At(hungry);
        if (site is not null && gluonFields.IsFoodCarried(site.OwnerUID)) return MissionPlace.Singularity(layer);
        return hungry with { FirstStep = "Feed a gluon field", TakesAnyLoad = true, Rest = site is null ? null : nearest.FindRest(site, layer) };
    }

    /// <summary>Returns a field that yields what the mission asks for, or null.</summary>
    public MissionPlace? FindSource(Errand errand) =>
        FindSource(errand.Resource, Math.Max(1, errand.Amount - (quests.GetMissionByType(errand.Mission)?.CurrentTargetMissionValue ?? 0)));

    /// <summary>Returns a field that yields the resource, or null.</summary>
    /// <param name="enough">A field with this many particles is worth the way even if it is less than half full.</param>
    public MissionPlace? FindSource(ResourceTypeEnum resource, int enough = int.MaxValue) => HotSpotResourceUtils.FindField(resource) switch
    {
        (var layer, HotSpotFieldTypeEnum.Magnetic) => FindGluonField(layer, resource, enough),
        var (layer, _) => FindFull(layer, enough),
        null => null,
    };

    /// <summary>
    /// Returns a field that yields the missing part of a price, or the supplies that such a field needs first. If gluon fields would have to make it, but it
    /// soon comes by itself, the player fills their storage meanwhile.
    /// </summary>
    /// <param name="price">The required amount, including what the player already has.</param>
    public MissionPlace? FindMissing(ResourceTypeEnum resource, double price)
    {
        var enough = Math.Max(1, int.CreateSaturating(Math.Ceiling(price - means.CountOnceHome(resource))));
        return (FindIncome(resource, enough) ?? FindSource(resource, enough)) is { } source
            ? source with { Lack = source.Lack == ResourceTypeEnum.None ? resource : source.Lack }
            : null;
    }

    /// <summary>
    /// Returns a field for the first part of a price that is missing and that fields yield, or the singularity if the player carries all of that. Null if
    /// fields yield nothing that is missing.
    /// </summary>
    public MissionPlace? FindMissing(IReadOnlyDictionary<ResourceTypeEnum, double> price)
    {
        MissionPlace? home = null;
        foreach (var (resource, amount) in price)
        {
            if (means.Count(resource) >= amount || FindMissing(resource, amount) is not { } source) continue;
            var missing = amount - means.CountOnceHome(resource);
            if (missing > 0) return source with { Missing = source.Lack == resource ? missing : 0 };
            home ??= MissionPlace.Singularity(source.Layer) with { Price = price };
        }

        return home;
    }

    /// <summary>Returns where to get the rest of a price. This is the singularity if the player only has to unload.</summary>
    private MissionPlace? FindSupply(Dictionary<ResourceTypeEnum, int> price, LayerTypeEnum layer)
    {
        foreach (var (resource, amount) in price)
        {
            if (means.CountOnceHome(resource) < amount) return FindMissing(resource, amount);
        }

        return MissionPlace.Singularity(layer);
    }

    /// <summary>Prefers a field that is at least half full or holds enough, then any field with something to collect, then the one that refills next.</summary>
    private MissionPlace? FindFull(LayerTypeEnum layer, int enough) =>
        FindFilled(layer, enough) ?? FindNextToRefill(layer) ?? Find(layer, HotSpotFieldTypeEnum.Gravity);

    /// <summary>
    /// Prefers the field where the player gets most for their time. While they rest, no field that has just refilled replaces the one that the signs already
    /// show, unless it is far better, such as a graviton with a large load.
    /// </summary>
    private MissionPlace? FindFilled(LayerTypeEnum layer, int enough)
    {
        var most = Math.Max(1, Math.Min(enough, storage.FreeSpace));
        var shown = destination.Settled?.Position;
        var richest = nearest.FindRichest(layer, CountIfWorthIt, FarBetter * most)
            ?? nearest.FindRichest(layer, field => IsHere(field) ? 0 : Math.Min(most, Count(field)), most);
        return richest is { } place ? place with { IsGathered = true } : null;

        int CountIfWorthIt(HotSpotData field) => Count(field) is var amount && (2 * amount >= field.ParticlesCapacity || amount >= most)
            ? Math.Min(most, amount) * (field.Place == shown ? FarBetter : 1)
            : 0;

        int Count(HotSpotData field) => field.FieldType == HotSpotFieldTypeEnum.Gravity ? gravitons.CountCatch(field) : 0;
    }

    /// <summary>Leaves out the field where the player is, since they collect more on the way to another one than by waiting.</summary>
    private MissionPlace? FindNextToRefill(LayerTypeEnum layer)
    {
        var next = FindFirst(layer, CompletedActionTypeEnum.GravityFieldRespawnParticles, field =>
            field.FieldType == HotSpotFieldTypeEnum.Gravity && gravitons.GetGravitonOn(field.OwnerUID) is null && !IsHere(field));
        return next is not null && nearest.Find(layer, field => field == next) is { } place ? place with { IsGathered = true } : null;
    }

    /// <summary>
    /// Returns a field with products to collect, otherwise the field that finishes next. During a long wait, the player is led to feed another field in the
    /// same layer, or to get the supplies for it. If the busy fields make enough, the player fills their storage meanwhile.
    /// </summary>
    private MissionPlace? FindGluonField(LayerTypeEnum layer, ResourceTypeEnum product, int enough)
    {
        if (FindMade(layer) is { } made) return made;
        var next = FindFirst(layer, CompletedActionTypeEnum.MagneticFieldSpawnParticles, field => Is(field, HotSpotFieldStateEnum.Production));
        if (next is null || nearest.Find(layer, field => field == next) is not { } place) return FindToFeed(layer, enough);
        var seconds = timers.SecondsLeft(next.OwnerUID, CompletedActionTypeEnum.MagneticFieldSpawnParticles);
        var wait = new MissionWait(() => $"{ResourceTexts.TitleOf(product)} in {TimeUtils.ToLength((int)Math.Ceiling(seconds))}", () => seconds);
        if (seconds > ShortWait && layer == views.CurrentLayerType && MakesEnough(layer, enough) && FindToGather(int.MaxValue) is { } meanwhile)
            return meanwhile with { Wait = wait, FirstStep = "Meanwhile, fill your storage" };
        var other = hungryFields.Find(layer) is null ? null : FindToFeed(layer, enough);
        var isFeeding = other is { Lack: ResourceTypeEnum.None, Position: var food }
            && (food == destination.Place?.Position || (visited.Current is { WaitsForSupplies: true } here && here.Place == food));
        if (seconds <= ShortWait && !isFeeding) return place with { Wait = wait, IsAwaited = true, FirstStep = "This field is nearly done" };
        if (other is not { } work || work.Layer != layer) return place.After(wait);
        return work with { Wait = wait, FirstStep = work.FirstStep is null ? null : "Feed another gluon field" };
    }

    /// <summary>Returns the field whose timer ends first, or null if none is meant.</summary>
    private HotSpotData? FindFirst(LayerTypeEnum layer, CompletedActionTypeEnum timer, Func<HotSpotData, bool> isMeant)
    {
        HotSpotData? first = null;
        var least = double.PositiveInfinity;
        foreach (var field in fields.GetHotSpots(layer))
        {
            if (!fields.IsPlayable(field.TilePosition) || !isMeant(field)) continue;
            if (timers.SecondsLeft(field.OwnerUID, timer) is var seconds && seconds < least) (first, least) = (field, seconds);
        }

        return first;
    }

    private bool MakesEnough(LayerTypeEnum layer, int enough)
    {
        var (busy, amount) = (0, 0);
        foreach (var field in fields.GetHotSpots(layer))
            if (Is(field, HotSpotFieldStateEnum.Production)) (busy, amount) = (busy + 1, amount + field.ParticlesCapacity);

        return busy >= Busy && amount >= enough;
    }

    private MissionPlace? FindMade(LayerTypeEnum layer) =>
        nearest.Find(layer, field => field.FieldType == HotSpotFieldTypeEnum.Magnetic && gravitons.CountCatch(field) > 0);

    private MissionPlace? FindIncome(ResourceTypeEnum resource, int missing)
    {
        if (HotSpotResourceUtils.FindField(resource) is not (var layer, HotSpotFieldTypeEnum.Magnetic) || layer != views.CurrentLayerType) return null;
        if (income.SecondsTo(resource, missing) is not (<= Soon and var seconds) || FindMade(layer) is not null) return null;
        var time = $"in {TimeUtils.ToRoughTime(seconds)}";
        var wait = new MissionWait(() => $"{ResourceTexts.TitleOf(resource)} {time}", () => seconds);
        return FindToGather(int.MaxValue) is { } field ? field with { Wait = wait, Arrival = time, FirstStep = "Fill your storage" } : null;
    }

    /// <summary>Whether this is a gluon field in the state. Those with a cosmic string don't count, since they need nothing from the player.</summary>
    private bool Is(HotSpotData field, HotSpotFieldStateEnum state) =>
        field.FieldType == HotSpotFieldTypeEnum.Magnetic && field.FieldState == state
        && gravitons.GetGravitonOn(field.OwnerUID) is not { HasConveyorBelt: true };

    private bool IsHere(HotSpotData field) => field == visited.Current;
}
