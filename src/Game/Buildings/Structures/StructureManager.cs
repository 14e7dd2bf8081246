namespace Quenvell.Game;

/// <summary>
/// Stores all structures, receives the deliveries to their sites, and finishes them. A fully paid site is saved as built at once. The player sees the building
/// a moment later, even after a restart.
/// </summary>
public sealed class StructureManager(
    SaveManager saveManager, StructureBlueprintsSO blueprints, StructureSitesSO sites, SubSceneManager subScenes, SignalBus signalBus, Waits waits,
    Lifetime lifetime, ILogger<StructureManager> logger)
    : StructureSavableObject(saveManager), IInitializable
{
    private const double MillisecondsToBuild = 1500;

    public void Initialize()
    {
        InitializeSave();
        signalBus.Subscribe<RemoveAllStarsAroundBlackHoleSignal>(OnStarsSwallowed, lifetime);
        signalBus.Subscribe<StructureCreationSignal>(OnCreation, lifetime);
        signalBus.Subscribe<StructureResourcesUpdateSignal>(OnDelivery, lifetime);
        signalBus.Subscribe<StructuresReloadRequestSignal>(Reload, lifetime);
        foreach (var structure in GetDataFromSave())
        {
            if (!structure.IsFinished && sites.Sites.ContainsKey(structure.StructureType)) FitToCost(structure);
            if (structure is { IsBuilt: true, IsFinished: false }) waits.Start(() => FinishAfterStart(structure));
        }

        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Returns whether the building is finished and can be used.</summary>
    public bool IsStructureBuilt(StructureTypeEnum structureType) => GetDataFromSave(structureType) is { IsFinished: true };

    /// <summary>Returns whether the site is open and not fully paid yet.</summary>
    public bool IsStructureUnlocked(StructureTypeEnum structureType) => GetDataFromSave(structureType) is { IsBuilt: false };

    public StructureBlueprintSO GetBlueprint(StructureTypeEnum structureType) => blueprints.Structures[structureType];

    public Dictionary<ResourceTypeEnum, int> GetStructureResources(StructureTypeEnum structureType) => GetBlueprint(structureType).Resources;

    /// <summary>Returns what a site still needs of each resource. Less than 0 if the price has fallen below what was paid.</summary>
    /// <param name="paid">What was delivered so far.</param>
    /// <param name="multiplier">How many times the usual price the site costs.</param>
    public Dictionary<ResourceTypeEnum, int> GetMissing(StructureTypeEnum structureType, Dictionary<ResourceTypeEnum, int> paid, int multiplier = 1) =>
        GetStructureResources(structureType).ToDictionary(static cost => cost.Key, cost => cost.Value * multiplier - paid.GetValueOrDefault(cost.Key));

    /// <summary>Returns the state of all buildings that exist only once.</summary>
    public List<StructureContainer> GetStructureContainers() =>
    [
        .. GetDataFromSave()
            .Where(structure => sites.Sites.ContainsKey(structure.StructureType))
            .Select(static structure => new StructureContainer(structure.StructureType, structure.Resources, structure.IsBuilt)),
    ];

    /// <summary>Opens the site of a building that exists only once. Does nothing if the site is already open.</summary>
    public void OpenSite(StructureTypeEnum structureType)
    {
        if (GetDataFromSave(structureType) is not null) return;
        GetDataFromSave().Add(new StructureData
        {
            UID = $"{structureType}",
            StructureType = structureType,
            WorldPosition = sites.Sites[structureType].Position,
            Resources = CollectionUtils.GetDictWithZeroes(GetStructureResources(structureType)),
        });
        SaveFields(forceImmediateWrite: false);
        Reload();
    }

    private void Reload() => signalBus.Fire(new StructuresReloadSignal { StructureContainers = GetStructureContainers() });

    private void OnStarsSwallowed(RemoveAllStarsAroundBlackHoleSignal signal)
    {
        foreach (var star in signal.StarsToRemove) RemoveElementFromSave(star);
    }

    private void OnCreation(StructureCreationSignal signal)
    {
        // Removes the star that has become the black hole.
        if (signal.StructureType == StructureTypeEnum.BlackHole) RemoveElementFromSave(signal.UID);

        // These are saved by their own managers.
        if (signal.StructureType is StructureTypeEnum.Graviton or StructureTypeEnum.ConveyorBelt) return;
        AddElementToSave(new StructureData
        {
            UID = signal.UID,
            StructureType = signal.StructureType,
            ParentUID = signal.ParentUID,
            BlackHoleUID = signal.OtherRelationUID,
            WorldPosition = signal.WorldPosition,
            TilePosition = signal.TilePosition,
            Resources = signal.IsBuilt ? [] : signal.Resources,
            IsBuilt = signal.IsBuilt || signal.Debug,
        });
        if (!signal.IgnoreReloadStructures) Reload();
    }

    private void OnDelivery(StructureResourcesUpdateSignal signal)
    {
        if (GetDataFromSave(signal.UID) is not { } structure)
        {
            logger.LogError("Resources were delivered to {UID}, which does not exist.", signal.UID);
            return;
        }

        if (structure.IsBuilt) return;
        var cost = GetStructureResources(structure.StructureType);
        if (signal.CostMultiplier > 1) cost = CollectionUtils.MultiplyDictionaryValues(new Dictionary<ResourceTypeEnum, int>(cost), signal.CostMultiplier);
        if (signal.Resources.Keys.FirstOrDefault(resource => !cost.ContainsKey(resource)) is not ResourceTypeEnum.None and var wrong)
        {
            logger.LogError("{Resource} was delivered to {UID}, which does not cost any.", wrong, signal.UID);
            return;
        }

        foreach (var (resource, amount) in signal.Resources) CollectionUtils.AddValueToResources(structure.Resources, resource, amount);
        structure.IsBuilt = IsCovered(structure, cost);
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(ResourcesSignal.AddExactly(CollectionUtils.GetInvertedValuesDict(signal.Resources)));
        if (structure.IsBuilt) waits.Start(() => Finish(structure, signal));
    }

    private async Task FinishAfterStart(StructureData structure)
    {
        await subScenes.WaitForSubSceneToLoad();
        await Finish(structure, new StructureResourcesUpdateSignal { StructureGroupType = GetBlueprint(structure.StructureType).StructureGroup });
    }

    /// <summary>Announces a finished building. If the game is closed before that, the next start does it.</summary>
    private async Task Finish(StructureData structure, StructureResourcesUpdateSignal delivery)
    {
        await waits.Milliseconds(MillisecondsToBuild, lifetime);
        structure.Resources = [];
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new StructureBuildSignal
        {
            UID = structure.UID,
            ParentUID = structure.ParentUID ?? delivery.ParentUID,
            OtherRelationUID = structure.BlackHoleUID ?? delivery.OtherRelationUID,
            StructureGroupType = delivery.StructureGroupType,
            StructureType = structure.StructureType,
            WorldPosition = structure.WorldPosition,
            TilePosition = structure.TilePosition,
        });
        Reload();
    }

    /// <summary>
    /// Adapts a site to the prices of a new version. Resources that are no longer needed are returned, and a site that is fully paid is built.
    /// </summary>
    private void FitToCost(StructureData structure)
    {
        var cost = GetStructureResources(structure.StructureType);
        foreach (var resource in cost.Keys) structure.Resources.TryAdd(resource, 0);
        structure.IsBuilt |= IsCovered(structure, cost);
        if (structure.Resources.Any(paid => paid.Value > cost.GetValueOrDefault(paid.Key))) waits.Start(() => GiveBackAfterStart(structure, cost));
    }

    /// <summary>The site keeps the excess until the wallet can receive it, so that nothing is lost if the game is closed before.</summary>
    private async Task GiveBackAfterStart(StructureData structure, Dictionary<ResourceTypeEnum, int> cost)
    {
        await subScenes.WaitForSubSceneToLoad();
        var excess = structure.Resources.Select(paid => KeyValuePair.Create(paid.Key, paid.Value - cost.GetValueOrDefault(paid.Key)))
            .Where(static paid => paid.Value > 0).ToDictionary();
        foreach (var (resource, amount) in excess) structure.Resources[resource] -= amount;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(ResourcesSignal.AddExactly(excess)); // It was paid before, so it is no income.
    }

    private static bool IsCovered(StructureData structure, Dictionary<ResourceTypeEnum, int> cost) =>
        cost.All(pair => structure.Resources.GetValueOrDefault(pair.Key) >= pair.Value);
}
