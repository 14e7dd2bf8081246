namespace Quenvell.Game;

/// <summary>Runs the jobs of the factory, any number at the same time. Each job is paid at its start, and delivers when its own timer ends.</summary>
public sealed class ProductionManager(
    ResourcesMediator wallet, GlobalBoosters boosters, TimeManager timers, SignalBus signalBus, Lifetime lifetime, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.ProductionManager), IInitializable
{
    /// <summary>Other features use the same kind of timer, so the factory recognises its own timers by their UIDs.</summary>
    public const CompletedActionTypeEnum Timer = CompletedActionTypeEnum.StarProduction;

    [SaveField] private List<ProductionData> _productionDataList = [];

    /// <summary>The running jobs, the oldest first.</summary>
    public IReadOnlyList<ProductionData> ProductionDataList => _productionDataList;

    /// <summary>Restarts jobs whose timer is missing in the save.</summary>
    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        foreach (var job in _productionDataList)
            if (!timers.HasTimer(job.ProductionGUID, Timer)) BeginWork(job);
    }

    /// <summary>Pays for a job and starts it. Returns false and takes nothing if the player can't pay.</summary>
    public bool TryStart(BlueprintSO recipe, int portions)
    {
        var costs = recipe.CostOf(portions);
        if (portions < 1 || !wallet.TryPay(costs)) return false;
        var job = new ProductionData
        {
            ProductionGUID = StringGenerator.GenerateStringGUID(),
            Duration = recipe.Time * portions,
            RequiredResources = costs,
            Product = recipe.MainProduct,
            MultiplierValue = recipe.ProductsOf(portions).First().Value,
        };
        _productionDataList.Add(job);
        SaveFields(forceImmediateWrite: true);
        BeginWork(job);
        signalBus.Fire<ProductionSignal>();
        return true;
    }

    private void BeginWork(ProductionData job) => signalBus.Fire(new RegisterTimeSignal { UID = job.ProductionGUID, Id = Timer, Duration = job.Duration });

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (_productionDataList.Find(job => job.ProductionGUID == signal.GUID) is not { } job) return;
        _productionDataList.Remove(job);
        SaveFields(forceImmediateWrite: true);
        boosters.Pay(new Dictionary<ResourceTypeEnum, int> { [job.Product] = int.CreateSaturating(job.MultiplierValue) }, signal.Ended);
        signalBus.Fire<ProductionSignal>();
    }
}
