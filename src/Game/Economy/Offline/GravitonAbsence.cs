namespace Quenvell.Game;

/// <summary>Pays what gravitons gathered during the player's absence: home over their cosmic strings, or into their storages.</summary>
public sealed class GravitonAbsence(ResourcesMediator wallet, MagneticFieldsMediator gluonFields, GlobalBoosters boosters, SignalBus signalBus)
{
    /// <param name="evaluation">The amounts without boosters.</param>
    /// <param name="boost">Factor for what comes home. The content of a storage is boosted when the player brings it home.</param>
    /// <returns>The changes of the wallet, and the content of storages without a cosmic string. Negative amounts were used up.</returns>
    public (Dictionary<ResourceTypeEnum, int> Income, Dictionary<ResourceTypeEnum, int> Storages) Pay(
        AutomationIncomeEvaluationReturnData evaluation, double boost)
    {
        var income = new Dictionary<ResourceTypeEnum, int>();
        var storages = new Dictionary<ResourceTypeEnum, int>();
        if (evaluation.EvaluatedGravitons.Count == 0) return (income, storages);
        foreach (var worked in evaluation.EvaluatedGravitons.Values)
        {
            if (worked.OfflineReference is not { } graviton) continue;
            var hasString = graviton.HasConveyorBelt;
            // A cosmic string has supplied the field at the wallet's expense, so the field is as the player left it.
            if (!hasString) gluonFields.RemoveStoragesCount(graviton.ParentUID, worked.FullInventoriesCost);
            var gain = hasString ? worked.ProductionResources : Store(graviton, worked.ProductionResources);
            CollectionUtils.ConcatDictionariesWithNonUniqueKeys(hasString ? income : storages, [gain]);
        }

        Convert(income, boost);
        signalBus.Fire(ResourcesSignal.AddExactly(income));
        return (income, storages);
    }

    /// <summary>
    /// Subtracts what the income was made of, and adds the gain of a booster. As while the player is there, this gain costs nothing.
    /// </summary>
    private void Convert(Dictionary<ResourceTypeEnum, int> income, double boost)
    {
        var made = new Dictionary<ResourceTypeEnum, int>(income);
        OfflineConversions.ConvertQuarks(income, wallet.ReturnResourceValue(ResourceTypeEnum.Quark));
        made[ResourceTypeEnum.Nucleon] = income[ResourceTypeEnum.Nucleon];
        OfflineConversions.ConvertAtoms(
            income, wallet.ReturnResourceValue(ResourceTypeEnum.Nucleon), wallet.ReturnResourceValue(ResourceTypeEnum.Electron));
        foreach (var atom in (ResourceTypeEnum[])[ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Helium]) made[atom] = income[atom];
        CollectionUtils.ConcatDictionariesWithNonUniqueKeys(income, [CollectionUtils.SubDictionaryByKeys(boosters.Boost(made, boost), made)]);
    }

    /// <summary>Each kind gets its share of the room, even if this displaces some of the old content.</summary>
    private Dictionary<ResourceTypeEnum, int> Store(GravitonData graviton, Dictionary<ResourceTypeEnum, int> gathered)
    {
        var all = CollectionUtils.AddDictionaryByKeys(graviton.ResourcesInStorage, gathered);
        var (stored, _) = CollectionUtils.SelectFirstNCountRoundRobin(all, Math.Max(1, graviton.StorageCapacity));
        var added = CollectionUtils.SubDictionaryByKeys(stored, graviton.ResourcesInStorage);
        signalBus.Fire(new GravitonStorageCollectSignal { GravitonUID = graviton.UID, ResourcesToStorage = added });
        gluonFields.TakeProducts(graviton.ParentUID, added);
        return stored;
    }
}
