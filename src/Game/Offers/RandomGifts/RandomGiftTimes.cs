namespace Quenvell.Game;

/// <summary>
/// Decides when the guide may come with a gift: not during lessons and other scenes or soon after them. A gift that is offered already stays, and no lesson
/// begins meanwhile.
/// </summary>
internal sealed class RandomGiftTimes(
    RandomRewardedVideoRewardsSO settings, AdManager ads, TimeManager timers, TutorialManager tutorials, PlayerAttention attention, FeatureScenes otherScenes,
    SignalBus signalBus)
{
    public const string Timer = "RewardedVideoCounter";
    private const CompletedActionTypeEnum TimerKind = CompletedActionTypeEnum.RandomRewardedVideoCounter;

    /// <summary>Shortest wait for a gift after a lesson or another interruption.</summary>
    private const double SecondsOfPeace = 30;

    private bool IsUnwelcome => tutorials.IsTutorialStarted || otherScenes.AreShown;

    /// <summary>Whether a gift waits for the player's answer.</summary>
    public bool IsOffered
    {
        get => attention.HasOffer;
        set => attention.HasOffer = value;
    }

    /// <param name="offer">Called when it is time for the next gift.</param>
    /// <param name="lifetime">Ends when gifts can no longer be shown.</param>
    public void Begin(Action offer, Lifetime lifetime)
    {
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
            if (tutorials.IsTutorialStarted) GiveWay(); // Many features ask for lessons that are already done.
        });
        On<TutorialCompletionSignal>(_ => GiveWay());
        On<StopTutorialSignal>(signal =>
        {
            if (signal.Rest > 0) GiveWay(); // The player has just turned down a lesson.
        });
        On<StarExplosionSignal>(_ => GiveWay());
        On<GameStatementSignal>(_ => GiveWay());
        On<WindowSignal>(signal =>
        {
            if (signal is { WindowType: WindowTypeEnum.PlanetConfigurationWindow, State: false }) GiveWay();
        });

        void On<TSignal>(Action<TSignal> react) => signalBus.Subscribe(react, lifetime);
    }

    /// <summary>Returns whether a gift may be offered now. If not, the wait for the next one begins.</summary>
    public bool Admit()
    {
        if (!ads.IsRewardedAdAvailable) CountToNext();
        else if (IsUnwelcome) GiveWay();
        else return true;
        return false;
    }

    public void CountToNext()
    {
        if (!IsOffered && timers.GetTimeDataByGUID(Timer) is null) Count(settings.WaitTime);
    }

    /// <summary>Extends the wait for the next gift if it would be too short.</summary>
    private void GiveWay()
    {
        if (IsOffered || timers.SecondsLeft(Timer, TimerKind) >= SecondsOfPeace) return;
        if (timers.GetTimeDataByGUID(Timer) is not null) signalBus.Fire(new RemoveTimeSignal { GUID = Timer, CompletedActionTypeID = TimerKind });
        Count(SecondsOfPeace);
    }

    private void Count(double seconds) => signalBus.Fire(new RegisterTimeSignal { UID = Timer, Id = TimerKind, Duration = seconds });
}
