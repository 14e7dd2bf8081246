namespace Quenvell.Game;

/// <summary>Shows rewarded videos for other features, one at a time, and reports the result with signals.</summary>
public sealed class AdManager(
    TransmissionService service, FirebaseManager firebaseManager, SignalBus signalBus, Waits waits, Lifetime lifetime, ILogger<AdManager> logger)
    : IInitializable
{
    private const double FirstPause = 1;
    private const double LongestPause = 60;

    private bool _isLoading;

    /// <summary>Whether a video can be shown now.</summary>
    public bool IsRewardedAdAvailable { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<DisplayAdSignal>(signal => waits.Start(() => DisplayAd(signal)), lifetime);
        waits.Start(LoadNext);
    }

    /// <summary>Every request ends with a signal, so that no requester waits forever.</summary>
    private async Task DisplayAd(DisplayAdSignal signal)
    {
        var (requester, adType) = (signal.AdRequester, signal.AdTypeToDisplay);
        if (adType != AdTypeEnum.RewardedVideo || !IsRewardedAdAvailable)
        {
            logger.LogWarning("There is no video to show for {Requester}.", requester);
            signalBus.Fire(new AdLoadFailedSignal { AdType = adType, AdRequester = requester });
            return;
        }

        IsRewardedAdAvailable = false;
        firebaseManager.LogEvent(FirebaseAnalyticsEventsKeys.RewardedAdDisplayed);
        if (EventOf(requester) is { } name) firebaseManager.LogEvent(name);
        try
        {
            if (await service.Show())
                signalBus.Fire(new AdCompletedSignal { CompletedAdType = AdTypeEnum.RewardedVideo, AdRequester = requester });
        }
        finally
        {
            signalBus.Fire<AdClosedSignal>();
            waits.Start(LoadNext);
        }
    }

    private static string? EventOf(AdRequesterEnum requester) => requester switch
    {
        AdRequesterEnum.RandomRewardedVideo => FirebaseAnalyticsEventsKeys.RewardedAdRandomDisplayed,
        AdRequesterEnum.QuestReward => FirebaseAnalyticsEventsKeys.RewardedAdQuestDisplayed,
        AdRequesterEnum.ResourceDetailReward => FirebaseAnalyticsEventsKeys.RewardedAdResourceDetailsDisplayed,
        _ => null,
    };

    /// <summary>Tries again with growing pauses until a video is ready.</summary>
    private async Task LoadNext()
    {
        if (_isLoading) return;
        _isLoading = true;
        try
        {
            for (var pause = FirstPause; !await service.Load(); pause = Math.Min(2 * pause, LongestPause))
            {
                signalBus.Fire(new AdLoadFailedSignal { AdType = AdTypeEnum.RewardedVideo });
                await waits.Milliseconds(pause * 1000, lifetime);
            }

            IsRewardedAdAvailable = true;
        }
        finally
        {
            _isLoading = false;
        }
    }
}
