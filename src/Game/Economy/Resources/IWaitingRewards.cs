namespace Quenvell.Game;

/// <summary>Knows rewards that are near at hand, for whoever lacks something.</summary>
public interface IWaitingRewards
{
    /// <summary>What the player does to get some of the resource; null if there is none here.</summary>
    string? FindReward(ResourceTypeEnum resource);
}
