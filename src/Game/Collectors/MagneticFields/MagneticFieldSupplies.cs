namespace Quenvell.Game;

/// <summary>
/// Feeds gluon fields. A full storage starts the production of a waiting field. Supplies that arrive while the field works go into its stock.
/// </summary>
public sealed class MagneticFieldSupplies(
    GenericFieldsManager fields, MagneticFieldsManager production, GravitonMediator gravitons, ResourcesMediator wallet, PlayerMeans means,
    SignalBus signalBus)
{
    /// <summary>Returns whether the player must feed the field. Cosmic strings feed fields as well.</summary>
    public bool NeedsFeeding(string uid) =>
        production.IsUnlocked && fields.GetHotSpotDataByGUID(uid).HotSpot is { WaitsForSupplies: true }
        && gravitons.GetGravitonOn(uid) is not { HasConveyorBelt: true };

    /// <summary>Returns whether the field has room for something in the player's wallet.</summary>
    public bool CanFeed(string uid)
    {
        if (Find(uid) is not var (hotSpot, field, layer) || field.GetFreeStorages(hotSpot) == 0) return false;
        foreach (var resource in HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic))
        {
            if (field.GetMissing(hotSpot, resource) > 0 && wallet.CheckIfPlayerHasRequiredResource(resource, 1)) return true;
        }

        return false;
    }

    /// <summary>Returns whether the player can fill a storage of the field only after they have brought home what they carry.</summary>
    public bool IsFoodCarried(string uid)
    {
        if (Find(uid) is not var (hotSpot, field, layer) || field.GetFreeStorages(hotSpot) == 0) return false;
        var isInWallet = true;
        foreach (var resource in HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic))
        {
            var missing = field.GetMissing(hotSpot, resource);
            if (means.CountOnceHome(resource) < missing) return false;
            isInWallet &= means.Count(resource) >= missing;
        }

        return !isInWallet;
    }

    /// <summary>Fills one storage from the wallet as far as possible, and returns what was taken.</summary>
    public Dictionary<ResourceTypeEnum, int> FeedFromWallet(string uid)
    {
        var portion = new Dictionary<ResourceTypeEnum, int>();
        if (Find(uid) is not var (hotSpot, field, layer) || field.GetFreeStorages(hotSpot) == 0) return portion;
        foreach (var resource in HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic))
        {
            var amount = (int)Math.Min(field.GetMissing(hotSpot, resource), wallet.ReturnResourceValue(resource));
            if (amount > 0) portion[resource] = amount;
        }

        return portion.Count > 0 && wallet.TryPay(portion) ? Feed(uid, portion) : [];
    }

    /// <summary>Fills the storage of a waiting field for free.</summary>
    public void FillUp(string uid)
    {
        if (Find(uid) is var (hotSpot, field, _) && field.IsWaiting(hotSpot)) Store(hotSpot, field);
    }

    public void GetRoom(string uid, Dictionary<ResourceTypeEnum, int> room)
    {
        room.Clear();
        if (Find(uid) is not var (hotSpot, field, layer) || field.GetFreeStorages(hotSpot) is not (> 0 and var free)) return;
        foreach (var resource in HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic))
            room[resource] = field.GetMissing(hotSpot, resource) + (free - 1) * hotSpot.ParticlesCapacity;
    }

    public Dictionary<ResourceTypeEnum, int> Feed(string uid, Dictionary<ResourceTypeEnum, int> offered)
    {
        var taken = new Dictionary<ResourceTypeEnum, int>();
        if (Find(uid) is not var (hotSpot, field, layer)) return taken;
        var required = HotSpotResourceUtils.GetRequiredResourcesBasedOnFieldAndLayerTypes(layer, HotSpotFieldTypeEnum.Magnetic);
        while (field.GetFreeStorages(hotSpot) > 0)
        {
            var isFull = true;
            foreach (var resource in required)
            {
                var amount = Math.Min(field.GetMissing(hotSpot, resource), offered.GetValueOrDefault(resource) - taken.GetValueOrDefault(resource));
                if (amount > 0)
                {
                    CollectionUtils.AddValueToResources(field.ResourcesInStorage, resource, amount);
                    CollectionUtils.AddValueToResources(taken, resource, amount);
                }

                isFull &= field.GetMissing(hotSpot, resource) == 0;
            }

            if (!isFull) break;
            Store(hotSpot, field);
        }

        if (taken.Count > 0) fields.SaveFields();
        return taken;
    }

    private (HotSpotData HotSpot, MagneticFieldData Field, LayerTypeEnum Layer)? Find(string uid) =>
        fields.GetMagneticFieldDataByGUID(uid) is { } field && fields.GetHotSpotDataByGUID(uid) is ({ } hotSpot, var layer) ? (hotSpot, field, layer) : null;

    /// <summary>Starts a production with the full storage, or adds the storage to the stock if the field is busy.</summary>
    private void Store(HotSpotData hotSpot, MagneticFieldData field)
    {
        field.ResourcesInStorage.Clear();
        if (!field.IsWaiting(hotSpot))
        {
            field.FullStorages++;
            return;
        }

        production.BeginProduction(hotSpot, field);
        signalBus.Fire<GluonFieldFillSignal>();
    }
}
