namespace Quenvell.Game;

/// <summary>The services that all machines need.</summary>
public sealed record MachineServices(
    BlueprintMediator Blueprints, StructureManager Structures, TimeManager Timers, ResourcesMediator Wallet, GlobalBoosters Boosters, SignalBus SignalBus,
    SaveManager SaveManager, ILogger<BlueprintMachine> Logger);

/// <summary>
/// A building that works on one blueprint at a time, even while the game is closed. The player pays when the work starts. The UID of the timer is the name of
/// the building, so that its label and billboard can find the timer.
/// </summary>
public abstract class BlueprintMachine(
    MachineServices services, Lifetime lifetime, StructureTypeEnum structure, CompletedActionTypeEnum timer, SaveFileEnum saveFile, SaveKeysEnum saveKey)
    : SavableObject(services.SaveManager, saveFile, saveKey), IInitializable
{
    [SaveField] private BlueprintTypeEnum _blueprintInProduction;
    [SaveField] private int _multiplier;
    [SaveField] private BlueprintTypeEnum _lastBlueprint;
    [SaveField] private int _lastMultiplier = 1;

    private readonly string _timerOwner = $"{structure}";

    public StructureTypeEnum Structure => structure;

    public CompletedActionTypeEnum Timer => timer;

    /// <summary>The name on the label of the building.</summary>
    public string Name => services.Structures.GetBlueprint(structure).StructureName;

    /// <summary>The current work, or null.</summary>
    public BlueprintSO? InProduction => services.Blueprints.GetBlueprintSO(_blueprintInProduction);

    public bool IsBuilt => services.Structures.IsStructureBuilt(structure);

    /// <summary>Whether the building exists and has no work.</summary>
    public bool IsFree => InProduction is null && IsBuilt;

    /// <summary>The latest work, or the blueprint that the player has looked at since.</summary>
    public BlueprintTypeEnum LastBlueprint => _lastBlueprint;

    /// <summary>Number of portions of the latest work.</summary>
    public int LastMultiplier => _lastMultiplier;

    /// <summary>The blueprints that the player can choose now.</summary>
    public abstract IEnumerable<BlueprintSO> Choice { get; }

    protected MachineServices Services => services;

    /// <summary>Lets a mission wait until the current work is done.</summary>
    public MissionWait Wait => new(TellTime, () => SecondsLeft);

    private double SecondsLeft => services.Timers.SecondsLeft(_timerOwner, timer);

    private double AmountInProduction => InProduction is { } blueprint ? blueprint.ProductsOf(_multiplier)[blueprint.MainProduct] : 0;

    /// <summary>Returns the seconds until the current work is done, or infinity if it yields less than this.</summary>
    public double SecondsToBring(double amount) => AmountInProduction >= amount ? SecondsLeft : double.PositiveInfinity;

    /// <summary>Returns a text such as "Research station is done in 3h 5m".</summary>
    public string TellTime() => $"{Name} is done in {TimeUtils.ToLength(SecondsLeft)}";

    /// <summary>Returns a text such as "DirizoZud is busy for 6m 20s", for players who want it to make something else.</summary>
    public string TellBusy() => $"{Name} is busy for {TimeUtils.ToLength(SecondsLeft)}";

    /// <summary>
    /// Repairs damaged saves. Work without a timer starts again, and a timer without work is removed, since it would end later work too early.
    /// </summary>
    public void Initialize()
    {
        LoadFields();
        services.SignalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        var isTimed = services.Timers.HasTimer(_timerOwner, timer);
        if (InProduction is { } blueprint && !isTimed) BeginWork(blueprint);
        else if (InProduction is null && isTimed)
            services.SignalBus.Fire(new RemoveTimeSignal { GUID = _timerOwner, CompletedActionTypeID = timer });
    }

    public Dictionary<ResourceTypeEnum, int> CostOf(BlueprintSO blueprint, int multiplier) => blueprint.CostOf(PortionsPaidFor(multiplier));

    /// <summary>Returns how much of one resource the work costs.</summary>
    public int CostOf(BlueprintSO blueprint, int multiplier, ResourceTypeEnum resource) =>
        GenericUtils.Multiply(blueprint.Requirements[resource], PortionsPaidFor(multiplier));

    public bool CanPay(BlueprintSO blueprint, int multiplier = 1)
    {
        var portions = (double)PortionsPaidFor(multiplier);
        foreach (var (resource, amount) in blueprint.Requirements)
            if (!services.Wallet.CheckIfPlayerHasRequiredResource(resource, portions * amount)) return false;

        return true;
    }

    public virtual double SecondsFor(BlueprintSO blueprint, int multiplier) => blueprint.Time * multiplier;

    /// <summary>Pays for the work and starts it. Returns false if the machine is busy or isn't built, or if the player can't pay.</summary>
    public bool TryStart(BlueprintSO blueprint, int multiplier = 1)
    {
        var canStart = InProduction is null && multiplier > 0 && IsBuilt;
        if (!canStart || !services.Wallet.TryPay(CostOf(blueprint, multiplier))) return false;
        _blueprintInProduction = blueprint.Type;
        _lastBlueprint = blueprint.Type;
        _multiplier = _lastMultiplier = multiplier;
        SaveFields(forceImmediateWrite: true);
        BeginWork(blueprint);
        return true;
    }

    /// <summary>
    /// Returns work that can start at once: preferably the product with the highest rank, then the latest work. Returns null if there is none or the machine is
    /// busy.
    /// </summary>
    public BlueprintSO? FindWork(Func<ResourceTypeEnum, int>? rank = null) => !IsFree
        ? null
        : Choice.Where(blueprint => IsWorthwhile(blueprint) && CanPay(blueprint))
            .MaxBy(blueprint => (rank?.Invoke(blueprint.MainProduct), blueprint.Type == _lastBlueprint));

    /// <summary>Saves the blueprint at which the window opens next time.</summary>
    public void Remember(BlueprintSO blueprint)
    {
        if (_lastBlueprint == blueprint.Type) return;
        _lastBlueprint = blueprint.Type;
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Opens the window where the player chooses the work.</summary>
    public abstract void OpenWindow();

    /// <summary>Returns how many portions the player has to pay for.</summary>
    protected virtual int PortionsPaidFor(int multiplier) => multiplier;

    /// <summary>Returns false if the player already has the result for good.</summary>
    protected virtual bool IsWorthwhile(BlueprintSO blueprint) => true;

    /// <summary>Gives the player the result of the work, and returns the resources among it.</summary>
    /// <param name="ended">Unix time in seconds when the work was done. After an absence this can be long ago.</param>
    protected abstract Dictionary<ResourceTypeEnum, int> Deliver(BlueprintSO blueprint, int multiplier, double ended);

    private void BeginWork(BlueprintSO blueprint) =>
        services.SignalBus.Fire(new RegisterTimeSignal { UID = _timerOwner, Id = timer, Duration = SecondsFor(blueprint, _multiplier) });

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id != timer) return;
        if (InProduction is not { } blueprint)
        {
            services.Logger.LogWarning("[{Machine}] BlueprintInProduction cannot be none", structure);
            return;
        }

        var multiplier = _multiplier;
        _blueprintInProduction = BlueprintTypeEnum.None;
        _multiplier = 0;
        SaveFields(forceImmediateWrite: true);
        var products = Deliver(blueprint, multiplier, signal.Ended);
        services.SignalBus.Fire(new MachineFinishedSignal(structure, blueprint, products));
    }
}
