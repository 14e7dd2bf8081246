using System.Text.Json.Serialization;

namespace Quenvell.Data;

public sealed class LevelPassData
{
    [JsonRequired]
    public int Level;

    public bool BasicRewardReadyToClaim;

    public bool BasicRewardClaimed;

    public bool PremiumRewardReadyToClaim;

    public bool PremiumRewardClaimed;

    public bool IsClaimed(bool isPremium) => isPremium ? PremiumRewardClaimed : BasicRewardClaimed;

    public bool IsReady(bool isPremium) => !IsClaimed(isPremium) && (isPremium ? PremiumRewardReadyToClaim : BasicRewardReadyToClaim);
}
