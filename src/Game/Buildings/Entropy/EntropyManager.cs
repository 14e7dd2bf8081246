namespace Quenvell.Game;

/// <summary>Stores which of the six numbers the player has found, and sells the next one.</summary>
public sealed class EntropyManager(
    EntropySO settings, FirebaseManager firebaseManager, QuestMediator quests, ResourcesMediator wallet, SaveManager saveManager, SignalBus signalBus,
    Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.EntropyManager), IInitializable
{
    [SaveField(AtLeast = 1)] private int _playerVantorNumber = 1;

    /// <summary>The next number to find, counted from 1. If all are found, one more than there are.</summary>
    public int VantorPlayerNumber => Math.Clamp(_playerVantorNumber, 1, settings.Numbers.Count + 1);

    /// <summary>Lasts while the die is thrown that shows the latest find. Null before the first throw.</summary>
    public Lifetime? Throw { get; set; }

    private VantorNumberSO? Next => settings.Numbers.ElementAtOrDefault(VantorPlayerNumber - 1);

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<ClaimVantorNumberDebugSignal>(GoOn, lifetime);
        signalBus.Fire<QuestProgressSignal>(); // Missions were counted before these fields were loaded.
    }

    public Dictionary<ResourceTypeEnum, double> GetCost(VantorNumberSO number) => firebaseManager.GetAmounts($"{number.VantorNumberEnum}".ToLowerInvariant());

    /// <summary>Returns how many of the <paramref name="count"/> numbers up to <paramref name="last"/> are found.</summary>
    public int CountFound(VantorNumberEnum last, int count) =>
        settings.Numbers.Take(VantorPlayerNumber - 1).Count(found => found.VantorNumberEnum <= last && found.VantorNumberEnum > last - count);

    public bool IsOpen(VantorNumberSO number) => quests.IsOpen(number);

    /// <summary>Returns whether the next number is unlocked and the player can pay for it.</summary>
    public bool CanClaim() => Next is { } next && IsOpen(next) && wallet.CheckIfPlayerHasRequiredResources(GetCost(next));

    /// <summary>Buys the next number and saves it at once. The throw only shows the result.</summary>
    public void Claim()
    {
        if (Next is not { } next || !CanClaim() || !wallet.TryPay(GetCost(next))) return;
        GoOn();
        signalBus.Fire(new VantorWindowSignal { State = false });
        signalBus.Fire(new ClaimVantorNumberSignal { VantorNumber = next.VantorNumberEnum });
    }

    private void GoOn()
    {
        _playerVantorNumber = Math.Min(VantorPlayerNumber, settings.Numbers.Count) + 1;
        SaveFields(forceImmediateWrite: true);
    }
}
