namespace Quenvell.Game;

/// <summary>Pays what gravitons gathered during the player's absence: home over their cosmic strings, or into their storages.</summary>
public sealed class GravitonAbsence(ResourcesMediator wallet, GravitonStorages gravitonStorages, GlobalBoosters boosters, SignalBus signalBus)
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
            if (graviton.HasConveyorBelt)
            {
                // The string has supplied the field at the wallet's expense, so the field is as the player left it.
                CollectionUtils.ConcatDictionariesWithNonUniqueKeys(income, [worked.ProductionResources]);
            }
            else
            {
                gravitonStorages.Fill(graviton, CollectionUtils.Sum(worked.ProductionResources));
                CollectionUtils.ConcatDictionariesWithNonUniqueKeys(storages, [graviton.ResourcesInStorage]);
            }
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
}
