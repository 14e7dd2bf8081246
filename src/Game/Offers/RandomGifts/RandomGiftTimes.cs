namespace Quenvell.Game;

/// <summary>
/// Says when a gift may come. It comes neither into a lesson nor into another scene, nor soon after them, nor while the player reads at a field or a building,
/// nor before the gravitons: until then it would be worth more than all that he can gather.
/// </summary>
internal sealed class RandomGiftTimes(
    RandomRewardedVideoRewardsSO settings, AdManager ads, TimeManager timers, TutorialManager tutorials, FieldAutomation automation, WindowsModel windows,
    PlayerAttention attention, FeatureScenes otherScenes, SignalBus signalBus)
{
    public const string Timer = "RewardedVideoCounter";
    private const CompletedActionTypeEnum TimerKind = CompletedActionTypeEnum.RandomRewardedVideoCounter;

    /// <summary>After a lesson and the like.</summary>
    private const double SecondsOfPeace = 30;

    private Action _withdraw = null!;

    private bool IsUnwelcome => tutorials.IsTutorialStarted || otherScenes.AreShown || attention.IsAtSomething || !automation.IsUnlocked(StructureTypeEnum.Graviton)
        || windows.GetWindow(WindowTypeEnum.PlanetConfigurationWindow) is { IsOpen: true }
        || windows.GetWindow(WindowTypeEnum.GameStatementWindow) is { IsOpen: true };

    /// <param name="offer">It is time for the next one.</param>
    /// <param name="withdraw">Something else wants the player's eye.</param>
    /// <param name="lifetime">Of who can show gifts.</param>
    public void Begin(Action offer, Action withdraw, Lifetime lifetime)
    {
        _withdraw = withdraw;
        CountToNext();
        otherScenes.Switching += GiveWay;
        lifetime.Ending += () => otherScenes.Switching -= GiveWay;
        On<UpdateTimeSignal>(signal =>
        {
            if (signal.Id == TimerKind) offer();
        });
        On<AdClosedSignal>(_ => CountToNext());
        On<AdLoadFailedSignal>(_ => CountToNext());
        On<ExpandAreaSignal>(_ => GiveWay());
        On<TutorialSignal>(_ =>
        {
            if (tutorials.IsTutorialStarted) GiveWay(); // Many ask for a lesson that is long done.
        });
        On<TutorialCompletionSignal>(_ => GiveWay());
        On<StarExplosionSignal>(_ => GiveWay());
        On<GameStatementSignal>(_ => GiveWay());
        On<WindowSignal>(signal =>
        {
            if (signal is { WindowType: WindowTypeEnum.PlanetConfigurationWindow, State: false }) GiveWay();
        });

        void On<TSignal>(Action<TSignal> react) => signalBus.Subscribe(react, lifetime);
    }

    /// <summary>It may come now. Otherwise the wait for the next one begins.</summary>
    public bool Admit()
    {
        if (!ads.IsRewardedAdAvailable) CountToNext();
        else if (IsUnwelcome) GiveWay();
        else return true;
        return false;
    }

    public void CountToNext()
    {
        if (timers.GetTimeDataByGUID(Timer) is null) Count(settings.WaitTime);
    }

    /// <summary>The wait goes on, unless it would be over too soon.</summary>
    private void GiveWay()
    {
        _withdraw();
        if (timers.RequestTimestampEnd(Timer, TimerKind) - timers.GetDateTimeNowInSeconds >= SecondsOfPeace) return;
        if (timers.GetTimeDataByGUID(Timer) is not null) signalBus.Fire(new RemoveTimeSignal { GUID = Timer, CompletedActionTypeID = TimerKind });
        Count(SecondsOfPeace);
    }

    private void Count(double seconds) => signalBus.Fire(new RegisterTimeSignal { UID = Timer, Id = TimerKind, Duration = seconds });
}
