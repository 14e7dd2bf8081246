namespace Quenvell.Game;

/// <summary>Keeps the equations and sells them one after another: each one that is solved unlocks the next.</summary>
public sealed class EquationManager(
    EquationSO settings, FirebaseManager firebaseManager, QuestMediator quests, ResourcesMediator resources, SaveManager saveManager, SignalBus signalBus)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.EquationManager), IInitializable
{
    private const int EquationBeforeDailyRewards = 2;
    private const int MostPays = 2;

    [SaveField] private List<EquationData> _equationDataList = [];

    public IReadOnlyList<EquationData> EquationDataList => _equationDataList;

    /// <summary>The third equation is solved.</summary>
    public bool IsReadyForDailyRewards => _equationDataList.ElementAtOrDefault(EquationBeforeDailyRewards) is { IsClaimed: true };

    /// <summary>The next equation can be solved, whoever can pay for it.</summary>
    public bool IsWaiting => Next is { } next && IsOpen(next);

    private EquationData? Next => _equationDataList.Find(static equation => equation is { IsClaimed: false, IsLocked: false });

    /// <summary>Nothing after the last one.</summary>
    public Dictionary<ResourceTypeEnum, double> NextCost => Next is { } next ? GetCost(next) : [];

    /// <summary>A new version may have more equations than the save.</summary>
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
        signalBus.Fire<QuestProgressSignal>(); // Missions were counted before it was known what is solved.
    }

    /// <summary>How many are solved of so many that end with this one.</summary>
    public int CountClaimed(string last, int count) =>
        _equationDataList.Take(_equationDataList.FindIndex(equation => equation.Id == last) + 1).TakeLast(count).Count(static equation => equation.IsClaimed);

    public EquationDescriptionSO? GetDescription(string id) => settings.Equations.Find(known => known.Id == id);

    /// <summary>What the player has of it once it is solved, after "Now"; null if nothing but the law.</summary>
    public string? TellGain(EquationDescriptionSO equation)
    {
        if (equation.Allows.Length > 0) return $"you can {equation.Allows}";
        var pay = quests.GetRewardForEquation(equation.Id);
        if (pay.Count == 0) return null;
        return $"your quest pays {StringUtils.ToEnumeration([.. pay.Select(static part => ResourceTexts.Tell(part.Key, part.Value))], MostPays)}";
    }

    public Dictionary<ResourceTypeEnum, double> GetCost(EquationData equation) =>
        GetPrices().FirstOrDefault(row => row.Id == equation.Id)?.Resource ?? equation.Resource;

    public bool IsOpen(EquationData equation) => GetDescription(equation.Id) is { } known && quests.IsOpen(known);

    /// <summary>An equation waits, and the player has what it costs.</summary>
    public bool CanClaim() => Next is { } next && IsWaiting && resources.CheckIfPlayerHasRequiredResources(GetCost(next));

    /// <summary>Pays for the equation that comes next.</summary>
    public void Claim()
    {
        if (Next is not { } next || !CanClaim() || !resources.TryPay(GetCost(next))) return;
        next.IsClaimed = true;
        _equationDataList.ElementAtOrDefault(_equationDataList.IndexOf(next) + 1)?.IsLocked = false;
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire(new EquationClaimSignal { Id = next.Id });
        signalBus.Fire(new EquationWindowSignal { WindowType = WindowTypeEnum.EquationWindow });
    }

    private List<EquationItemJsonObject> GetPrices() =>
        firebaseManager.GetJsonObject<EquationJsonObject>(
            FirebaseRemoteConfigKeys.Equations,
            static table => table.Equations.TrueForAll(static row => FirebaseManager.AreSound(row.Resource)))?.Equations ?? [];
}
