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

    private readonly string _timerOwner = $"{structure}";

    public StructureTypeEnum Structure => structure;

    public CompletedActionTypeEnum Timer => timer;

    /// <summary>The current work, or null.</summary>
    public BlueprintSO? InProduction => services.Blueprints.GetBlueprintSO(_blueprintInProduction);

    /// <summary>The latest work, or the blueprint that the player has looked at since.</summary>
    public BlueprintTypeEnum LastBlueprint => _lastBlueprint;

    /// <summary>The blueprints that the player can choose now.</summary>
    public abstract IEnumerable<BlueprintSO> Choice { get; }

    protected MachineServices Services => services;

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

    public virtual Dictionary<ResourceTypeEnum, int> CostOf(BlueprintSO blueprint, int multiplier) => blueprint.CostOf(multiplier);

    public virtual double SecondsFor(BlueprintSO blueprint, int multiplier) => blueprint.Time * multiplier;

    /// <summary>Pays for the work and starts it. Returns false if the machine is busy or isn't built, or if the player can't pay.</summary>
    public bool TryStart(BlueprintSO blueprint, int multiplier = 1)
    {
        var canStart = InProduction is null && multiplier > 0 && services.Structures.IsStructureBuilt(structure);
        if (!canStart || !services.Wallet.TryPay(CostOf(blueprint, multiplier))) return false;
        _blueprintInProduction = blueprint.Type;
        _lastBlueprint = blueprint.Type;
        _multiplier = multiplier;
        SaveFields(forceImmediateWrite: true);
        BeginWork(blueprint);
        return true;
    }

    /// <summary>Saves the blueprint at which the window opens next time.</summary>
    public void Remember(BlueprintSO blueprint)
    {
        if (_lastBlueprint == blueprint.Type) return;
        _lastBlueprint = blueprint.Type;
        SaveFields(forceImmediateWrite: false);
    }

    /// <summary>Opens the window where the player chooses the work.</summary>
    public abstract void OpenWindow();

    /// <summary>Gives the player the result of the work.</summary>
    /// <param name="ended">Unix time in seconds when the work was done. After an absence this can be long ago.</param>
    protected abstract void Deliver(BlueprintSO blueprint, int multiplier, double ended);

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
        Deliver(blueprint, multiplier, signal.Ended);
    }
}
