namespace Quenvell.Data;

public sealed class LevelPassData
{
    public int Level;

    public bool BasicRewardReadyToClaim;

    public bool BasicRewardClaimed;

    public bool PremiumRewardReadyToClaim;

    public bool PremiumRewardClaimed;
}
