/*
 * Keeps the list of started expeditions, times each of them and pays its rewards. A begin signal
 * creates an entry and registers a timer under the entry's ID. When that timer ends, the entry
 * becomes ready, and a claim then removes it and fires signals that add resources and experience.
 * Initialize has to run first, because it loads the list and subscribes to the signals. Each
 * change to an entry or the list ends in Save, which also raises Changes for the window.
 */
namespace Quenvell.Game;

/// <summary>Sends out expeditions, which also travel while the game is closed, and pays what they bring home.</summary>
public sealed class ExpeditionManager(
    SaveManager saveManager, ExpeditionsSO configuration, EconomyMediator economy, TimeManager timers, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Expeditions, SaveKeysEnum.ExpeditionManager), IInitializable
{
    /// <summary>
    /// Together with the expedition's ID this identifies a timer, so registering, asking for and
    /// removing it must use the same value.
    /// </summary>
    private const CompletedActionTypeEnum Timer = CompletedActionTypeEnum.ExpeditionEnd;

    [SaveField] private List<ExpeditionData> _startedExpeditions = [];

    /// <summary>Grows with each change, so that whatever shows expeditions knows when to update.</summary>
    public int Changes { get; private set; }

    /// <summary>Expeditions that are under way, or back and not claimed yet.</summary>
    public IReadOnlyList<ExpeditionData> StartedExpeditions => _startedExpeditions;

    /// <summary>
    /// Stays true for an expedition that is back until it is claimed, which keeps the other cards
    /// locked until then.
    /// </summary>
    public bool IsAnyExpeditionOngoing => _startedExpeditions.Count > 0;

    public Dictionary<ExpeditionGroupTypeEnum, List<ExpeditionSO>> Expeditions => configuration.Expeditions;

    /// <summary>An expedition whose timer was lost sets out again.</summary>
    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<BeginExpeditionSignal>(OnBegin, lifetime);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<CancelExpeditionSignal>(signal => Cancel(signal.ExpeditionID), lifetime);
        signalBus.Subscribe<ClaimExpeditionRewardsSignal>(signal => Claim(signal.ExpeditionID, 1), lifetime);
        signalBus.Subscribe<ClaimExpeditionRewardsAdsSignal>(signal => Claim(signal.ExpeditionID, signal.MultiplyValue), lifetime);
        // Needs the loaded list, so it comes after LoadFields. The entry stores no travelled time,
        // so a new timer starts with the full duration.
        foreach (var started in _startedExpeditions)
            if (!started.IsExpeditionReadyToClaim && !timers.HasTimer(started.ExpeditionID, Timer)) SetOut(started);
    }

    public ExpeditionData? GetExpeditionData(ExpeditionGroupTypeEnum group, ExpeditionTypeEnum type) =>
        _startedExpeditions.Find(started => started.ExpeditionGroup == group && started.ExpeditionType == type);

    /// <summary>
    /// An unknown ID gives false.
    /// </summary>
    public bool CanClaim(string expeditionID) => Find(expeditionID) is { IsExpeditionReadyToClaim: true };

    /// <summary>Returns the rewards at the player's level.</summary>
    public (Dictionary<ResourceTypeEnum, double> Resources, int Experience) GetRewards(ExpeditionRewards rewards)
    {
        // Resources and experience are scaled alike, with rounding up to hundreds. Experience
        // below 1 skips the scaling and stays 0.
        var resources = economy.ScaleRewards(CollectionUtils.ToAmounts(rewards.ResourcesRewards), MathUtils.CeilToNearest100);
        return (resources, rewards.Experience < 1 ? 0 : economy.ScaleReward(rewards.Experience, MathUtils.CeilToNearest100));
    }

    /// <summary>Returns the completed fraction of the expedition's way, and the seconds that are left.</summary>
    public (float Ratio, double SecondsLeft) GetProgress(ExpeditionData started)
    {
        if (started.IsExpeditionReadyToClaim) return (1, 0);
        // The timer reports the time travelled. For 8 hours, which are 28800 seconds, and 7200
        // seconds travelled, the result is 0.25 and 21600 seconds left. A negative time counts as
        // 0, and one beyond the duration gives 1 and 0.
        var (seconds, travelled) =
            (started.ExpeditionTime * TimeUtils.SecondsInHour, timers.RequestCurrentDuration(started.ExpeditionID, Timer));
        return ((float)Math.Clamp(travelled / seconds, 0, 1), Math.Max(0, seconds - Math.Max(0, travelled)));
    }

    private ExpeditionData? Find(string expeditionID) => _startedExpeditions.Find(started => started.ExpeditionID == expeditionID);

    private void OnBegin(BeginExpeditionSignal signal)
    {
        // The new ID links the expedition to its timer and, later, to the signals that cancel or
        // claim it.
        var expedition = new ExpeditionData
        {
            ExpeditionID = StringGenerator.GenerateStringGUID(),
            ExpeditionTime = signal.ExpeditionTime,
            ExpeditionType = signal.ExpeditionType,
            ExpeditionGroup = signal.ExpeditionGroup,
        };
        SetOut(expedition);
        _startedExpeditions.Add(expedition);
        Save();
    }

    private void SetOut(ExpeditionData expedition) =>
        signalBus.Fire(new RegisterTimeSignal { UID = expedition.ExpeditionID, Id = Timer, Duration = expedition.ExpeditionTime * TimeUtils.SecondsInHour });

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        // The signal also reports timers of other kinds, which are skipped here, as is a timer
        // whose expedition is no longer in the list.
        if (signal.Id != Timer || Find(signal.GUID) is not { } expedition) return;
        expedition.IsExpeditionReadyToClaim = true;
        Save();
    }

    private void Cancel(string expeditionID)
    {
        // The timer is removed along with the entry, and nothing is paid.
        signalBus.Fire(new RemoveTimeSignal { GUID = expeditionID, CompletedActionTypeID = Timer });
        Forget(expeditionID);
    }

    private void Claim(string expeditionID, int times)
    {
        // An expedition that is unknown or still under way pays nothing. It is forgotten before
        // the payment, so a second claim with the same ID ends here and cannot pay twice.
        if (Find(expeditionID) is not { IsExpeditionReadyToClaim: true } expedition) return;
        Forget(expeditionID);
        // The entry is already gone at this point, so an expedition that the settings no longer
        // offer leaves the list without a reward instead of blocking the crew.
        if (FindRewards(expedition) is not { } found) return;
        var (resources, gained) = GetRewards(found);
        if (resources.Count > 0)
        {
            // The conversion drops fractions and stops at the limits of int: 1.5 billion claimed
            // twice becomes 2147483647 rather than a wrapped negative number.
            signalBus.Fire(ResourcesSignal.Add(
                resources.ToDictionary(static reward => reward.Key, reward => int.CreateSaturating(reward.Value * times))));
        }

        if (gained > 0) signalBus.Fire(new ExperienceSignal { Experience = gained * times });
    }

    /// <summary>Returns null if the expedition or its duration is no longer offered.</summary>
    private ExpeditionRewards? FindRewards(ExpeditionData expedition) =>
        configuration.Expeditions.GetValueOrDefault(expedition.ExpeditionGroup)?.Find(offered => offered.ExpeditionType == expedition.ExpeditionType)
            ?.ExpeditionTimes.GetValueOrDefault(expedition.ExpeditionTime);

    private void Forget(string expeditionID)
    {
        _startedExpeditions.RemoveAll(started => started.ExpeditionID == expeditionID);
        Save();
    }

    /// <summary>
    /// Raising Changes is what makes the open window fill its cards again, so a change that
    /// bypasses this method would be neither shown nor saved.
    /// </summary>
    private void Save()
    {
        Changes++;
        SaveFields(forceImmediateWrite: false);
    }
}
