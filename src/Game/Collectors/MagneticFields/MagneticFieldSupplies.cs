namespace Quenvell.Game;

/// <summary>
/// Feeds gluon fields. A full storage starts the production of a waiting field. Supplies that arrive while the field works go into its stock.
/// </summary>
public sealed class MagneticFieldSupplies(
    GenericFieldsManager fields, MagneticFieldsManager production, ResourcesMediator wallet, SignalBus signalBus)
{
    /// <summary>Returns whether the field has room for something in the player's wallet.</summary>
    public bool CanFeed(string uid)
    {
        if (fields.FindMagneticField(uid) is not { FreeStorages: > 0 } field) return false;
        foreach (var resource in field.Supplies)
            if (field.GetMissing(resource) > 0 && wallet.CheckIfPlayerHasRequiredResource(resource, 1)) return true;

        return false;
    }

    /// <summary>Fills one storage from the wallet as far as possible, and returns what was taken.</summary>
    public Dictionary<ResourceTypeEnum, int> FeedFromWallet(string uid)
    {
        var portion = new Dictionary<ResourceTypeEnum, int>();
        if (fields.FindMagneticField(uid) is not { FreeStorages: > 0 } field) return portion;
        foreach (var resource in field.Supplies)
        {
            var amount = (int)Math.Min(field.GetMissing(resource), wallet.ReturnResourceValue(resource));
            if (amount > 0) portion[resource] = amount;
        }

        return portion.Count > 0 && wallet.TryPay(portion) ? Feed(uid, portion) : [];
    }

    public void GetRoom(string uid, Dictionary<ResourceTypeEnum, int> room)
    {
        room.Clear();
        if (fields.FindMagneticField(uid) is not { FreeStorages: > 0 and var free } field) return;
        foreach (var resource in field.Supplies) room[resource] = field.GetMissing(resource) + (free - 1) * field.HotSpot.ParticlesCapacity;
    }

    public Dictionary<ResourceTypeEnum, int> Feed(string uid, Dictionary<ResourceTypeEnum, int> offered, double? arrival = null)
    {
        var taken = new Dictionary<ResourceTypeEnum, int>();
        if (fields.FindMagneticField(uid) is not { } field) return taken;
        while (field.FreeStorages > 0)
        {
            var isFull = true;
            foreach (var resource in field.Supplies)
            {
                var amount = Math.Min(field.GetMissing(resource), offered.GetValueOrDefault(resource) - taken.GetValueOrDefault(resource));
                if (amount > 0)
                {
                    CollectionUtils.AddValueToResources(field.Data.ResourcesInStorage, resource, amount);
                    CollectionUtils.AddValueToResources(taken, resource, amount);
                }

                isFull &= field.GetMissing(resource) == 0;
            }

            if (!isFull) break;
            Store(field, arrival);
        }

        if (taken.Count > 0) fields.SaveFields();
        return taken;
    }

    /// <summary>Starts a production with the full storage, or adds the storage to the stock if the field is busy.</summary>
    private void Store(MagneticField field, double? arrival)
    {
        field.Data.ResourcesInStorage.Clear();
        if (!field.IsWaiting)
        {
            field.Data.FullStorages++;
            return;
        }

        production.BeginProduction(field, since: arrival);
        signalBus.Fire<GluonFieldFillSignal>();
    }
}
