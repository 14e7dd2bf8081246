using System.Globalization;

namespace Quenvell.Game;

/// <summary>Finds wishes that compete for the same goods, so that the player has to choose. A town that goes without mentions it at the next visit.</summary>
public sealed class WishRivals(
    CivilizationManager towns, CivilizationsSO settings, TownWishes wishes, NightSupplies supplies, BlueprintMediator blueprints, SignalBus signalBus,
    Lifetime lifetime)
    : IInitializable
{
    /// <summary>A wish competes only if the player has this part of its goods. Otherwise it has to wait in any case.</summary>
    private const double LeastPart = 0.5;

    private CivilizationData? _loser;

    public void Initialize() => signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, lifetime);

    /// <summary>
    /// Tells which other wish would have to wait if the player granted this one, or that too little would be left for their next absence. Otherwise empty.
    /// Different towns compete only for isotopes and quarks, since there is enough of everything else. Within a town, a small wish can delay a larger one for
    /// any goods.
    /// </summary>
    public string Tell(CivilizationData town, CivilizationBasicTaskSO wish)
    {
        if (!wishes.CanSpare(wish)) return "";
        if (FindRival(town, wish, given: 0) is not var (other, rival))
            return FindDelayed(town, wish) is { } delayed ? $"\"{delayed.Title}\" is waiting for it, too" : TellNight(wish);
        var shortName = towns.NameOf(other).Split(' ')[^1];
        var left = NumberUtils.ToShortScale(wishes.CountSpare(rival.DeliveryResourceType) - wish.Value);
        var reward = ResourceTexts.Tell(rival.RewardType, rival.RewardValue);
        return $"Then {left} of {NumberUtils.ToShortScale(rival.Value)} are left for the {shortName}, who give {reward}";
    }

    /// <summary>Whether towns compete for these goods. The player has enough of everything else.</summary>
    public bool IsRare(ResourceTypeEnum goods) => goods == ResourceTypeEnum.Quark || blueprints.FindRecipe(goods) is { IsIsotope: true };

    /// <summary>Returns what the receiver of the last delivery says about a town that had hoped for the same goods. Empty if there is none.</summary>
    public string TellPreferred(CivilizationData receiver) =>
        _loser is null ? "" : Format(settings.Civilizations[receiver.CivilizationType].WordsWhenPreferred, _loser.CivilizationType);

    /// <summary>Returns what the town says if other people got the goods for which it had hoped. It says so once. Empty if there is nothing to say.</summary>
    public string TakeComplaint(CivilizationData town)
    {
        if (town.PassedOverFor == CivilizationTypeEnum.None) return "";
        var complaint = Format(settings.Civilizations[town.CivilizationType].WordsWhenPassedOver, town.PassedOverFor);
        towns.NotePassedOver(town, CivilizationTypeEnum.None);
        return complaint;
    }

    private string TellNight(CivilizationBasicTaskSO wish)
    {
        var left = wishes.CountSpare(wish.DeliveryResourceType) - wish.Value;
        return supplies.Needs.GetValueOrDefault(wish.DeliveryResourceType) is var need && left < need
            ? $"Then {NumberUtils.ToShortScale(left)} are left, and your next night takes {NumberUtils.ToShortScale(need)}"
            : "";
    }

    private string Format(string words, CivilizationTypeEnum people) =>
        string.Format(CultureInfo.InvariantCulture, words, settings.Civilizations[people].Name);

    private void OnDelivered(RequiredCivilizationTaskSignal signal)
    {
        _loser = null;
        if (towns.GetDataFromSave(signal.UID) is not { } receiver || wishes.Get(receiver, signal.Index) is not { } wish) return;
        if (FindRival(receiver, wish, given: wish.Value) is not var (town, _)) return;
        _loser = town;
        towns.NotePassedOver(town, receiver.CivilizationType);
    }

    /// <summary>Returns the largest open wish of another town that the player could grant instead of this one, now or soon.</summary>
    /// <param name="given">How much of the goods the player has already given away for this wish.</param>
    private (CivilizationData Town, CivilizationBasicTaskSO Wish)? FindRival(CivilizationData town, CivilizationBasicTaskSO wish, int given)
    {
        var goods = wish.DeliveryResourceType;
        if (!IsRare(goods)) return null;
        var rivals =
            from rival in wishes.FindOpen()
            let wanted = rival.Wish.Value
            where rival.Town != town && rival.Wish.DeliveryResourceType == goods && wishes.CanSpare(goods, (int)(wanted * LeastPart) - given)
                && !wishes.CanSpare(goods, wanted + wish.Value - given)
            orderby wanted descending
            select ((CivilizationData, CivilizationBasicTaskSO)?)rival;
        return rivals.FirstOrDefault();
    }

    /// <summary>Returns a larger wish of the town that the player could soon grant, unless the town can grow at once.</summary>
    private CivilizationBasicTaskSO? FindDelayed(CivilizationData town, CivilizationBasicTaskSO wish) => wishes.CanRise(town)
        ? null
        : wishes.FindOpen(town).FirstOrDefault(other =>
            other.DeliveryResourceType == wish.DeliveryResourceType && !wishes.CanSpare(other)
            && wishes.CanSpare(other.DeliveryResourceType, (int)(other.Value * LeastPart)));
}
