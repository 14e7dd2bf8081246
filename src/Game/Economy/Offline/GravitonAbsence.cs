namespace Quenvell.Game;

/// <summary>Pays what gravitons gathered during the player's absence: home over their cosmic strings, or into their storages.</summary>
public sealed class GravitonAbsence(ResourcesMediator wallet, MagneticFieldsMediator gluonFields, GlobalBoosters boosters, SignalBus signalBus)
{
    /// <param name="evaluation">The amounts without boosters.</param>
    /// <param name="boost">Factor for what comes home. The content of a storage is boosted when the player brings it home.</param>
    public GravitonHaul Pay(AutomationIncomeEvaluationReturnData evaluation, double boost)
    {
        var income = new Dictionary<ResourceTypeEnum, int>();
        var storages = new Dictionary<ResourceTypeEnum, int>();
        var room = 0;
        if (evaluation.EvaluatedGravitons.Count == 0) return new GravitonHaul(income, storages, AreStoragesFull: false, []);
        foreach (var worked in evaluation.EvaluatedGravitons.Values)
        {
            if (worked.OfflineReference is not { } graviton) continue;
            var hasString = graviton.HasConveyorBelt;
            // A cosmic string has supplied the field at the wallet's expense, so the field is as the player left it.
            if (!hasString) gluonFields.RemoveStoragesCount(graviton.ParentUID, worked.FullInventoriesCost);
            var gain = hasString ? worked.ProductionResources : Store(graviton, worked.ProductionResources);
            CollectionUtils.ConcatDictionariesWithNonUniqueKeys(hasString ? income : storages, [gain]);
            if (!hasString) room += graviton.StorageCapacity - gain.Values.Sum();
        }

        var missing = Convert(income, boost);
        signalBus.Fire(ResourcesSignal.AddExactly(income));
        return new GravitonHaul(
            income, storages, storages.Count > 0 && room <= 0, Array.FindAll(missing, static resource => resource != ResourceTypeEnum.None));
    }

    /// <summary>
    /// Subtracts what the income was made of, and adds the gain of a booster. As while the player is there, this gain costs nothing.
    /// </summary>
    /// <returns>The resources of which there was too little.</returns>
    private ResourceTypeEnum[] Convert(Dictionary<ResourceTypeEnum, int> income, double boost)
    {
        var made = new Dictionary<ResourceTypeEnum, int>(income);
        var missingForNucleons = OfflineConversions.ConvertQuarks(income, wallet.ReturnResourceValue(ResourceTypeEnum.Quark));
        made[ResourceTypeEnum.Nucleon] = income[ResourceTypeEnum.Nucleon];
        var missingForAtoms = OfflineConversions.ConvertAtoms(
            income, wallet.ReturnResourceValue(ResourceTypeEnum.Nucleon), wallet.ReturnResourceValue(ResourceTypeEnum.Electron));
        foreach (var atom in (ResourceTypeEnum[])[ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Helium]) made[atom] = income[atom];
        CollectionUtils.ConcatDictionariesWithNonUniqueKeys(income, [CollectionUtils.SubDictionaryByKeys(boosters.Boost(made, boost), made)]);
        return [missingForNucleons, missingForAtoms];
    }

    /// <summary>Each kind gets its share of the room, even if this displaces some of the old content.</summary>
    private Dictionary<ResourceTypeEnum, int> Store(GravitonData graviton, Dictionary<ResourceTypeEnum, int> gathered)
    {
        var all = CollectionUtils.AddDictionaryByKeys(graviton.ResourcesInStorage, gathered);
        var (stored, _) = CollectionUtils.SelectFirstNCountRoundRobin(all, Math.Max(1, graviton.StorageCapacity));
        signalBus.Fire(new GravitonStorageCollectSignal
        {
            GravitonUID = graviton.UID,
            ResourcesToStorage = CollectionUtils.SubDictionaryByKeys(stored, graviton.ResourcesInStorage),
        });
        return stored;
    }
}

/// <summary>What gravitons gathered in an absence.</summary>
/// <param name="Income">Changes of the wallet. Negative amounts were used up.</param>
/// <param name="Storages">The content of storages without a cosmic string.</param>
/// <param name="AreStoragesFull">Whether none of these storages has room left.</param>
/// <param name="Missing">Resources that ran out meanwhile.</param>
public sealed record GravitonHaul(
    Dictionary<ResourceTypeEnum, int> Income, Dictionary<ResourceTypeEnum, int> Storages, bool AreStoragesFull, ResourceTypeEnum[] Missing);
