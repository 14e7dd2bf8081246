namespace Quenvell.Game;

/// <summary>What the player owns beyond the <see cref="Savings"/> for their missions.</summary>
public sealed class SpareResources(ResourcesMediator wallet, Savings savings)
{
    /// <summary>How much the player can spare. Negative if a mission needs more than they have.</summary>
    public double Count(ResourceTypeEnum resource) => wallet.ReturnResourceValue(resource) - savings.Of(resource);

    /// <summary>Whether the player has enough for their missions now, but wouldn't after paying this.</summary>
    public bool IsExceededBy(ResourceTypeEnum resource, int cost) => Count(resource) is >= 0 and var spare && spare < cost;

    /// <summary>Says which part of a price the player has only because they are saving it. Empty if they can spare everything, or can't pay.</summary>
    public string TellSaved(Dictionary<ResourceTypeEnum, int> price)
    {
        if (!wallet.CheckIfPlayerHasRequiredResources(price)) return "";
        var saved = price.FirstOrDefault(cost => Count(cost.Key) < cost.Value).Key;
        return saved == ResourceTypeEnum.None ? "" : $"You are saving {ResourceTexts.NameOf(saved, 2)} for a goal of your own";
    }
}
