namespace Quenvell.Data;

public sealed class LevelPassData
{
    public int Level;

    public bool BasicRewardReadyToClaim;

    public bool BasicRewardClaimed;

    public bool PremiumRewardReadyToClaim;

    public bool PremiumRewardClaimed;

    public bool IsClaimed(bool isPremium) => isPremium ? PremiumRewardClaimed : BasicRewardClaimed;

    public bool IsReady(bool isPremium) => !IsClaimed(isPremium) && (isPremium ? PremiumRewardReadyToClaim : BasicRewardReadyToClaim);
}
