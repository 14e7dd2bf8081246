namespace Quenvell.Game;

/// <summary>
/// Offers the player to double a reward with a video. After that the next offer takes a while, so that they choose a reward that is worth it.
/// </summary>
public sealed class RewardDoubling(SaveManager saveManager, TimeProvider clock)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.RewardDoubling), IInitializable
{
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(30);

    [SaveField] private DateTime _last;

    public bool IsOffered => (clock.GetUtcNow().UtcDateTime - _last).Duration() >= Pause;

    /// <summary>Whether the feature asks for videos to double a reward. Others pay something of their own for a video, at any time.</summary>
    public static bool IsFor(AdRequesterEnum requester) =>
        requester is AdRequesterEnum.ExpeditionReward or AdRequesterEnum.MissionReward or AdRequesterEnum.DailyReward or AdRequesterEnum.DailyTask
            or AdRequesterEnum.QuestReward or AdRequesterEnum.OfflineReward or AdRequesterEnum.MendeleevReward or AdRequesterEnum.BosonReward
            or AdRequesterEnum.IsotopeReward;

    public void Initialize() => LoadFields();

    internal void Note(AdRequesterEnum requester)
    {
        if (!IsFor(requester)) return;
        _last = clock.GetUtcNow().UtcDateTime;
        SaveFields(forceImmediateWrite: false);
    }
}
