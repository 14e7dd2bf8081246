namespace Quenvell.Game;

/// <summary>Sells the equations one after another. Each solved equation unlocks the next.</summary>
public sealed class EquationManager(
    EquationSO settings, FirebaseManager firebaseManager, QuestMediator quests, ResourcesMediator wallet, SaveManager saveManager, SignalBus signalBus)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.EquationManager), IInitializable
{
    private const int EquationBeforeDailyRewards = 2;

    [SaveField] private List<EquationData> _equationDataList = [];

    public IReadOnlyList<EquationData> EquationDataList => _equationDataList;

    /// <summary>Whether the third equation is solved.</summary>
    public bool IsReadyForDailyRewards => _equationDataList.ElementAtOrDefault(EquationBeforeDailyRewards) is { IsClaimed: true };

    /// <summary>Whether the next equation is unlocked, even if the player can't pay for it.</summary>
    public bool IsWaiting => Next is { } next && IsOpen(next);

    private EquationData? Next => _equationDataList.Find(static equation => equation is { IsClaimed: false, IsLocked: false });

    /// <summary>Adds equations that are missing in the save, since a new version may have more of them.</summary>
    public void Initialize()
    {
        LoadFields();
        foreach (var (place, row) in GetPrices().Index())
        {
            if (_equationDataList.Exists(equation => equation.Id == row.Id)) continue;
            var before = Math.Min(place, _equationDataList.Count);
            _equationDataList.Insert(before, new EquationData
            {
                Id = row.Id,
                Resource = row.Resource ?? [],
                IsLocked = before > 0 && !_equationDataList[before - 1].IsClaimed,
            });
        }

        SaveFields(forceImmediateWrite: false);
        signalBus.Fire<QuestProgressSignal>(); // Missions were counted before these fields were loaded.
    }

    /// <summary>Returns how many of the <paramref name="count"/> equations up to <paramref name="last"/> are solved.</summary>
    public int CountClaimed(string last, int count) =>
        _equationDataList.Take(_equationDataList.FindIndex(equation => equation.Id == last) + 1).TakeLast(count).Count(static equation => equation.IsClaimed);

    public EquationDescriptionSO? GetDescription(string id) => settings.Equations.Find(known => known.Id == id);

    public Dictionary<ResourceTypeEnum, double> GetCost(EquationData equation) =>
        GetPrices().FirstOrDefault(row => row.Id == equation.Id)?.Resource ?? equation.Resource;

    public bool IsOpen(EquationData equation) => GetDescription(equation.Id) is { } known && quests.IsOpen(known);

    /// <summary>Returns whether the next equation is unlocked and the player can pay for it.</summary>
    public bool CanClaim() => Next is { } next && IsWaiting && wallet.CheckIfPlayerHasRequiredResources(GetCost(next));

    /// <summary>Buys the next equation.</summary>
    public void Claim()
    {
        if (Next is not { } next || !CanClaim() || !wallet.TryPay(GetCost(next))) return;
        next.IsClaimed = true;
        _equationDataList.ElementAtOrDefault(_equationDataList.IndexOf(next) + 1)?.IsLocked = false;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new EquationClaimSignal { Id = next.Id });
        signalBus.Fire(new EquationWindowSignal { State = false });
    }

    private List<EquationItemJsonObject> GetPrices() =>
        firebaseManager.GetJsonObject<EquationJsonObject>(
            FirebaseRemoteConfigKeys.Equations,
            static table => table?.Equations.TrueForAll(static row => FirebaseManager.AreSound(row.Resource)) is not false)?.Equations ?? [];
}
