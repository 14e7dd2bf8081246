namespace Quenvell.MemoryGame;

/// <summary>Lets the player turn tiles until they have found enough of one size, and pays that treasure.</summary>
public sealed class TreasureGameManager(
    TreasureGameSO settings, EconomyMediator economy, SeededRandom random, SignalBus signalBus, Lifetime lifetime, Waits waits)
    : IInitializable
{
    public TreasureModel Model { get; private set; } = new([]);

    public TreasureStateEnum State { get; private set; } = TreasureStateEnum.Summary;

    public void Initialize() => signalBus.Subscribe<TreasureGameChangeStateSignal>(OnChangeState, lifetime);

    /// <summary>Returns what lies under the tile, or null if it can't be turned.</summary>
    public TreasureGameRewardType? Turn(int tile)
    {
        if (State != TreasureStateEnum.Clicking || !Model.Turn(tile)) return null;
        signalBus.PlaySound(AudioClipTypeEnum.MemoryGameCorrectCellClick);
        if (Model.GetResourceTimesClicked(Model.LastClickedReward) == settings.ClicksToWin)
        {
            signalBus.Fire(new TreasureGameChangeStateSignal { State = TreasureStateEnum.Summary });
            signalBus.PlaySound(AudioClipTypeEnum.BuildSphere);
        }

        return Model.LastClickedReward;
    }

    /// <summary>A small treasure is one randomly chosen resource of its list, whose amount grows with the player's level. A larger one is the whole list.</summary>
    public Dictionary<ResourceTypeEnum, int> FindPrize(TreasureGameRewardType size)
    {
        var rewards = settings.Rewards[size].Rewards;
        if (size != TreasureGameRewardType.Small || rewards.Count == 0) return new(rewards);
        var (resource, amount) = random.Pick([.. rewards]);
        return new() { [resource] = economy.ScaleReward(amount, MathUtils.CeilToNearest100) };
    }

    private void OnChangeState(TreasureGameChangeStateSignal signal)
    {
        State = signal.State;
        if (State == TreasureStateEnum.Summary) Pay();
        if (State != TreasureStateEnum.Initialize) return;
        Model = TreasureModel.Create(settings, random);
        State = TreasureStateEnum.Clicking;
        Show(WindowTypeEnum.MemoryGameTreasureWindow, true);
    }

    /// <summary>Pays at once, since the player may leave the game before the summary tells them.</summary>
    private void Pay()
    {
        var prize = FindPrize(Model.LastClickedReward);
        signalBus.Fire(ResourcesSignal.Add(prize));
        waits.Start(() => Tell(prize));
    }

    private async Task Tell(Dictionary<ResourceTypeEnum, int> prize)
    {
        await waits.Seconds(settings.CloseWindowAfter, lifetime);
        signalBus.Fire(new MemoryGameTreasureGameSummaryWindowSignal { Rewards = prize });
        Show(WindowTypeEnum.MemoryGameTreasureWindow, false);
    }

    private void Show(WindowTypeEnum window, bool isShown) => signalBus.Fire(new WindowSignal(window) { State = isShown });
}
