namespace Quenvell.Data;

/// <summary>The state of one level of the pass.</summary>
public sealed class LevelPassData
{
    public int Level;

    public bool BasicRewardReadyToClaim;

    public bool BasicRewardClaimed;

    public bool PremiumRewardReadyToClaim;

    public bool PremiumRewardClaimed;
}
