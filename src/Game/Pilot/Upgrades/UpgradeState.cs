namespace Quenvell.Game;

/// <summary>How far the player has come with an upgrade, and what the next level costs.</summary>
/// <param name="QuarkCost">Price in quarks, which may depend on a place.</param>
public readonly record struct UpgradeState(UpgradeLevelsSO Levels, int Level, int QuarkCost)
{
    public int TachyonCost => Levels.TachyonCostAfter(Level);

    /// <summary>Whether there is a next level.</summary>
    public bool CanAdvance => Levels.CanAdvance(Level);
}
