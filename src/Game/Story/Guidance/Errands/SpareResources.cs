namespace Quenvell.Game;

/// <summary>What the player owns beyond the <see cref="Savings"/> for their missions.</summary>
public sealed class SpareResources(ResourcesMediator wallet, Savings savings, QuestManager quests, Lazy<UnmetPeoples> peoples)
{
    /// <summary>A price up to this part of what the player is saving hardly delays their goal.</summary>
    private const double SmallPart = 0.02;

    /// <summary>How much the player can spare. Negative if a mission needs more than they have.</summary>
    public double Count(ResourceTypeEnum resource) => wallet.ReturnResourceValue(resource) - savings.Of(resource);

    /// <summary>Whether the player has enough for their missions now, but wouldn't after paying this.</summary>
    public bool IsExceededBy(ResourceTypeEnum resource, int cost) => Count(resource) is >= 0 and var spare && spare < cost;

    /// <summary>
    /// Says which part of a price the player has only because they are saving it, for a goal or for a new people that they have made something for. Empty if
    /// they can spare everything or can't pay, if the price would hardly delay their goal, and if a mission asks for what they buy. Everything dear that no
    /// mission needs says this beside its price, and nothing recommends it.
    /// </summary>
    /// <param name="purposes">The kinds of missions that ask for what the player buys. What brings a people isn't kept from it.</param>
    public string TellSaved(Dictionary<ResourceTypeEnum, int> price, params ReadOnlySpan<MissionTypeEnum> purposes)
    {
        if (!wallet.CheckIfPlayerHasRequiredResources(price)) return "";
        foreach (var purpose in purposes) if (quests.Counts(purpose)) return "";
        var saved = price.FirstOrDefault(cost => Count(cost.Key) < cost.Value && cost.Value > SmallPart * savings.Of(cost.Key)).Key;
        if (saved != ResourceTypeEnum.None) return $"You are saving {ResourceTexts.NameOf(saved, 2)} for \"{savings.GoalOf(saved)}\"";
        return !purposes.Contains(MissionTypeEnum.CreateCivilization) && peoples.Value.FindDelayed(price) is var (people, wanted)
            ? $"You are saving {ResourceTexts.NameOf(wanted, 2)} for the {people.Name}"
            : "";
    }
}
