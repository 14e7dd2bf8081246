namespace Quenvell.Game;

/// <summary>Offers the player to double a reward with a video. After that the next offer takes a while, so that they choose a reward that is worth it.</summary>
public sealed class RewardDoubling(TimeProvider clock)
{
    private static readonly TimeSpan Pause = TimeSpan.FromMinutes(30);

    private DateTimeOffset? _last;

    public bool IsOffered => _last is not { } last || (clock.GetUtcNow() - last).Duration() >= Pause;

    /// <summary>Whether the feature asks for videos to double a reward. Others pay something of their own for a video, at any time.</summary>
    public static bool IsFor(AdRequesterEnum requester) =>
        requester is AdRequesterEnum.ExpeditionReward or AdRequesterEnum.MissionReward or AdRequesterEnum.DailyReward or AdRequesterEnum.DailyTask
            or AdRequesterEnum.QuestReward or AdRequesterEnum.OfflineReward or AdRequesterEnum.MendeleevReward or AdRequesterEnum.BosonReward
            or AdRequesterEnum.IsotopeReward;

    internal void Note(AdRequesterEnum requester)
    {
        if (IsFor(requester)) _last = clock.GetUtcNow();
    }
}
