namespace Quenvell.Game;

/// <summary>What all machines work with.</summary>
public sealed record MachineServices(
    BlueprintMediator Blueprints, StructureManager Structures, TimeManager Timers, ResourcesMediator Wallet, SignalBus SignalBus, SaveManager SaveManager,
    ILogger<BlueprintMachine> Logger);

/// <summary>
/// A building that works on one blueprint at a time, also while the game is closed. It is paid when it starts; its timer bears the
/// building's name, and the building's label and billboard follow that.
/// </summary>
public abstract class BlueprintMachine(
    MachineServices services, Lifetime lifetime, StructureTypeEnum structure, CompletedActionTypeEnum timer, SaveFileEnum saveFile, SaveKeysEnum saveKey)
    : SavableObject(services.SaveManager, saveFile, saveKey), IPromises, IInitializable
{
    [SaveField] private BlueprintTypeEnum _blueprintInProduction;
    [SaveField] private int _multiplier;
    [SaveField] private BlueprintTypeEnum _lastBlueprint;
    [SaveField] private int _lastMultiplier = 1;

    public StructureTypeEnum Structure => structure;

    public CompletedActionTypeEnum Timer => timer;

    /// <summary>As the player reads it on its label.</summary>
    public string Name => services.Structures.GetBlueprint(structure).StructureName;

    /// <summary>What it works on now.</summary>
    public BlueprintSO? InProduction => services.Blueprints.GetBlueprintSO(_blueprintInProduction);

    /// <summary>What comes of its work, in short: how much of the main product.</summary>
    public virtual string Yield => $"+{NumberUtils.ToShortScale(AmountInProduction)}";

    /// <summary>It stands and waits for work.</summary>
    public bool IsFree => InProduction is null && services.Structures.IsStructureBuilt(structure);

    /// <summary>What it worked on last, or what the player looked at since.</summary>
    public BlueprintTypeEnum LastBlueprint => _lastBlueprint;

    /// <summary>So many portions it was last given at one go.</summary>
    public int LastMultiplier => _lastMultiplier;

    /// <summary>What the player can have it work on now.</summary>
    public abstract IEnumerable<BlueprintSO> Choice { get; }

    protected MachineServices Services => services;

    /// <summary>For a mission that can't go on before its work is done.</summary>
    public MissionWait Wait => new(TellTime, () => SecondsLeft);

    /// <summary>Until its work is done.</summary>
    private double SecondsLeft => services.Timers.SecondsLeft($"{structure}", timer);

    private double AmountInProduction => InProduction is { } blueprint ? blueprint.ProductsOf(_multiplier)[blueprint.MainProduct] : 0;

    /// <summary>"Research station is done in 3h 5m".</summary>
    public string TellTime() => $"{Name} is done in {TimeUtils.ToLength(SecondsLeft)}";

    /// <summary>After a damaged save, work whose timer was lost begins anew, and a timer whose work was lost must not end that of another day.</summary>
    public void Initialize()
    {
        LoadFields();
        services.SignalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        var isTimed = services.Timers.GetTimeDataByGUIDAndCompletedActionType($"{structure}", timer) is not null;
        if (InProduction is { } blueprint && !isTimed) BeginWork(blueprint);
        else if (InProduction is null && isTimed)
            services.SignalBus.Fire(new RemoveTimeSignal { GUID = $"{structure}", CompletedActionTypeID = timer });
    }

    public IEnumerable<Promise> FindPromises() => InProduction is { } blueprint ? [Announce(blueprint) with { SecondsLeft = SecondsLeft }] : [];

    /// <summary>What so many portions take.</summary>
    public Dictionary<ResourceTypeEnum, int> CostOf(BlueprintSO blueprint, int multiplier) => blueprint.CostOf(PortionsPaidFor(multiplier));

    /// <summary>The player has that.</summary>
    public bool CanPay(BlueprintSO blueprint, int multiplier = 1)
    {
        var portions = (double)PortionsPaidFor(multiplier);
        foreach (var (resource, amount) in blueprint.Requirements)
            if (!services.Wallet.CheckIfPlayerHasRequiredResource(resource, portions * amount)) return false;

        return true;
    }

    public virtual double SecondsFor(BlueprintSO blueprint, int multiplier) => blueprint.Time * multiplier;

    /// <summary>Takes the price and begins. False if it works already, stands on nothing, or the player can't pay.</summary>
    public bool TryStart(BlueprintSO blueprint, int multiplier = 1)
    {
        var canStart = InProduction is null && multiplier > 0 && services.Structures.IsStructureBuilt(structure);
        if (!canStart || !services.Wallet.TryPay(CostOf(blueprint, multiplier))) return false;
        (_blueprintInProduction, _lastBlueprint) = (blueprint.Type, blueprint.Type);
        _multiplier = _lastMultiplier = multiplier;
        SaveFields(forceImmediateWrite: true);
        BeginWork(blueprint);
        return true;
    }

    /// <summary>What the player could have it do at once, first what he wants, then what it did last. Null while it works already.</summary>
    public BlueprintSO? FindWork(ResourceTypeEnum wanted = ResourceTypeEnum.None) => !IsFree
        ? null
        : Choice.Where(blueprint => IsWorthwhile(blueprint) && CanPay(blueprint))
            .MaxBy(blueprint => (blueprint.MainProduct == wanted, blueprint.Type == _lastBlueprint));

    /// <summary>The player finds it there when he comes again.</summary>
    public void Remember(BlueprintSO blueprint)
    {
        if (_lastBlueprint == blueprint.Type) return;
        _lastBlueprint = blueprint.Type;
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Opens the window in which the player gives it work.</summary>
    public abstract void OpenWindow();

    /// <summary>The price is that of so many portions.</summary>
    protected virtual int PortionsPaidFor(int multiplier) => multiplier;

    /// <summary>It brings something that the player doesn't have for good.</summary>
    protected virtual bool IsWorthwhile(BlueprintSO blueprint) => true;

    /// <summary>What the player looks forward to while it works.</summary>
    protected virtual Promise Announce(BlueprintSO blueprint) => new(
        PromiseKindEnum.Product, $"{NumberUtils.ToShortScale(AmountInProduction)} {ResourceTexts.NameOf(blueprint.MainProduct)}", $"Made by the {Name}")
    {
        Resource = blueprint.MainProduct, Amount = int.CreateSaturating(AmountInProduction), Building = structure,
    };

    /// <summary>Hands over what it has made.</summary>
    protected abstract void Deliver(BlueprintSO blueprint, int multiplier);

    private void BeginWork(BlueprintSO blueprint) =>
        services.SignalBus.Fire(new RegisterTimeSignal { UID = $"{structure}", Id = timer, Duration = SecondsFor(blueprint, _multiplier) });

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id != timer) return;
        if (InProduction is not { } blueprint)
        {
            services.Logger.LogWarning("[{Machine}] BlueprintInProduction cannot be none", structure);
            return;
        }

        var (multiplier, kept) = (_multiplier, Announce(blueprint));
        (_blueprintInProduction, _multiplier) = (BlueprintTypeEnum.None, 0);
        SaveFields(forceImmediateWrite: true);
        Deliver(blueprint, multiplier);
        services.SignalBus.Fire(new MachineFinishedSignal(structure, blueprint, multiplier));
        services.SignalBus.Fire(new ReadySignal(kept));
    }
}
