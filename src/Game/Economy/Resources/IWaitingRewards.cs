namespace Quenvell.Game;

/// <summary>A feature that knows rewards within reach, for a player who lacks a resource.</summary>
public interface IWaitingRewards
{
    /// <summary>Returns what the player has to do to get some of the resource. Null if there is no such reward.</summary>
    string? FindReward(ResourceTypeEnum resource);
}
