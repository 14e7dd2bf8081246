namespace Quenvell.Data;

/// <summary>What the player has got for a level.</summary>
public sealed class LevelPassData
{
    public int Level;

    public bool BasicRewardReadyToClaim;

    public bool BasicRewardClaimed;

    public bool PremiumRewardReadyToClaim;

    public bool PremiumRewardClaimed;
}
