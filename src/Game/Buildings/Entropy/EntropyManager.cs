namespace Quenvell.Game;

/// <summary>Knows which of the six numbers the player has found, and sells him the next one.</summary>
public sealed class EntropyManager(
    EntropySO settings, FirebaseManager firebaseManager, QuestMediator quests, ResourcesMediator resources, SaveManager saveManager, SignalBus signalBus,
    Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.EntropyManager), IInitializable
{
    [SaveField(AtLeast = 1)] private int _playerVantorNumber = 1;

    /// <summary>The next one to be found, counted from 1; one more than there are when all are found.</summary>
    public int VantorPlayerNumber => Math.Clamp(_playerVantorNumber, 1, settings.Numbers.Count + 1);

    /// <summary>The story has opened the next number. After the last one there is none.</summary>
    public bool IsNextOpen => Next is { } next && IsOpen(next);

    /// <summary>The first number waits for the player to take the reward for the structure.</summary>
    public bool OpensWithReward => VantorPlayerNumber == 1 && !IsNextOpen && quests.IsRewardWaiting();

    /// <summary>Nothing after the last one.</summary>
    public Dictionary<ResourceTypeEnum, double> NextCost => Next is { } next ? GetCost(next) : [];

    private VantorNumberSO? Next => settings.Numbers.ElementAtOrDefault(VantorPlayerNumber - 1);

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<ClaimVantorNumberDebugSignal>(GoOn, lifetime);
        signalBus.Fire<QuestProgressSignal>(); // Missions were counted before it was known what is found.
    }

    public Dictionary<ResourceTypeEnum, double> GetCost(VantorNumberSO number) => firebaseManager.GetAmounts($"{number.VantorNumberEnum}".ToLowerInvariant());

    /// <summary>How many are found of so many that end with this one.</summary>
    public int CountFound(VantorNumberEnum last, int count) =>
        settings.Numbers.Take(VantorPlayerNumber - 1).Count(found => found.VantorNumberEnum <= last && found.VantorNumberEnum > last - count);

    public bool IsOpen(VantorNumberSO number) => quests.IsOpen(number);

    /// <summary>The next number waits, and the player has what it costs.</summary>
    public bool CanClaim() => Next is { } next && IsOpen(next) && resources.CheckIfPlayerHasRequiredResources(GetCost(next));

    /// <summary>Pays for the next number. It is his from then on, whatever becomes of the throw that shows it.</summary>
    public void Claim()
    {
        if (Next is not { } next || !CanClaim() || !resources.TryPay(GetCost(next))) return;
        GoOn();
        signalBus.Fire(new VantorWindowSignal { WindowType = WindowTypeEnum.VantorWindow });
        signalBus.Fire(new ClaimVantorNumberSignal { VantorNumber = next.VantorNumberEnum });
    }

    private void GoOn()
    {
        _playerVantorNumber = Math.Min(VantorPlayerNumber, settings.Numbers.Count) + 1;
        SaveFields(forceImmediateWrite: true);
    }
}
