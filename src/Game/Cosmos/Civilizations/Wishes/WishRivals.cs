using System.Globalization;

namespace Quenvell.Game;

/// <summary>Finds wishes that compete for the same goods, so that the player has to choose. A town that goes without mentions it at the next visit.</summary>
public sealed class WishRivals(
    CivilizationManager towns, CivilizationsSO settings, TownWishes wishes, SpareResources spare, NightSupplies supplies, BlueprintMediator blueprints,
    ResourcesMediator wallet, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    /// <summary>A wish competes only if the player has this part of its goods. Otherwise it has to wait in any case.</summary>
    private const double LeastPart = 0.5;

    /// <summary>Other wishes are hardly delayed if less than this part of their goods is missing.</summary>
    private const double NotablePart = 0.1;

    private CivilizationData? _loser;

    public void Initialize() => signalBus.Subscribe<RequiredCivilizationTaskSignal>(OnDelivered, lifetime);

    /// <summary>
    /// Tells which other wish would have to wait if the player granted this one, or that too little would be left for their next absence. Otherwise empty.
    /// Within a town, a small wish can also delay a larger one.
    /// </summary>
    public string Tell(CivilizationData town, CivilizationBasicTaskSO wish)
    {
        if (!wishes.CanSpare(wish)) return "";
        if (FindRival(town, wish, given: 0) is var (other, rival))
        {
            var reward = ResourceTexts.Tell(rival.RewardType, rival.RewardValue);
            return $"{TellLeft(wish, rival.Value)} for the {towns.NameOf(other).Split(' ')[^1]}, who give {reward}";
        }

        if (FindDelayed(town, wish) is { } delayed) return $"\"{delayed.Title}\" is waiting for it, too";
        var others = wishes.LeavesPlenty(wish) ? [] : FindCompeting(town, wish.DeliveryResourceType, given: 0).ToList();
        var wanted = others.Sum(static other => other.Wish.Value);
        if (spare.Count(wish.DeliveryResourceType) - wish.Value >= wanted * (1 - NotablePart)) return TellNight(wish);
        var count = others.DistinctBy(static other => other.Town).Count();
        return $"{TellLeft(wish, wanted)} for {(count == 1 ? "another town" : $"{count} other towns")}";
    }

    /// <summary>
    /// Whether another town gives more for the same goods, and the player has enough for one of them only. Nothing leads the player to such a wish unless it
    /// helps the town to its next stage now.
    /// </summary>
    public bool IsOutdone(CivilizationData town, CivilizationBasicTaskSO wish)
    {
        if (wishes.LeavesPlenty(wish)) return false;
        var owned = spare.Count(wish.DeliveryResourceType);
        foreach (var other in towns.GetDataFromSave())
        {
            if (other == town) continue;
            for (var index = 0; wishes.Get(other, index) is { } rival; index++)
            {
                var isEither = rival.DeliveryResourceType == wish.DeliveryResourceType && rival.Value <= owned && owned < rival.Value + wish.Value;
                if (isEither && !TownWishes.IsGranted(other, index) && WorthOf(rival).CompareTo(WorthOf(wish)) > 0) return !wishes.CanRise(town);
            }
        }

        return false;
    }

    /// <summary>Whether the player never has enough of these goods for all towns.</summary>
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

    /// <summary>Compares what the player gets for the same amount of goods. Different rewards are measured by how much of them the player has.</summary>
    private (bool IsMissing, bool IsRare, double Gain) WorthOf(CivilizationBasicTaskSO wish) => (
        wishes.PaysWhatIsMissing(wish), wish.RewardType == WantedPay.Best.Resource,
        wish.RewardValue / Math.Max(1, wallet.ReturnResourceValue(wish.RewardType)) / wish.Value);

    private string TellLeft(CivilizationBasicTaskSO wish, int wanted) =>
        $"Then {NumberUtils.ToShortScale(spare.Count(wish.DeliveryResourceType) - wish.Value)} of {NumberUtils.ToShortScale(wanted)} are left";

    private string TellNight(CivilizationBasicTaskSO wish)
    {
        var left = spare.Count(wish.DeliveryResourceType) - wish.Value;
        return supplies.Needs.GetValueOrDefault(wish.DeliveryResourceType) is var need && left < need
            ? $"Then {NumberUtils.ToShortScale(left)} of {NumberUtils.ToShortScale(need)} are left for your machines tonight"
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
        var rivals =
            from rival in FindCompeting(town, goods, given)
            let owned = spare.Count(goods) + given
            where owned < rival.Wish.Value + wish.Value && (owned >= rival.Wish.Value || Delays(wish, rival.Wish))
            orderby rival.Wish.Value descending
            select ((CivilizationData, CivilizationBasicTaskSO)?)rival;
        return rivals.FirstOrDefault();
    }

    /// <summary>Returns the open wishes of other towns for the same goods, as far as the player can grant each of them now or soon.</summary>
    private IEnumerable<(CivilizationData Town, CivilizationBasicTaskSO Wish)> FindCompeting(CivilizationData town, ResourceTypeEnum goods, int given) =>
        wishes.FindOpen().Where(other =>
            other.Town != town && other.Wish.DeliveryResourceType == goods && spare.Count(goods) >= (int)(other.Wish.Value * LeastPart) - given);

    private static bool Delays(CivilizationBasicTaskSO wish, CivilizationBasicTaskSO other) => wish.Value >= other.Value * NotablePart;

    /// <summary>Returns a larger wish of the town that the player could soon grant, unless the town can grow at once.</summary>
    private CivilizationBasicTaskSO? FindDelayed(CivilizationData town, CivilizationBasicTaskSO wish) => wishes.CanRise(town)
        ? null
        : wishes.FindOpen(town).FirstOrDefault(other =>
            other.DeliveryResourceType == wish.DeliveryResourceType && !wishes.CanSpare(other) && Delays(wish, other)
            && spare.Count(other.DeliveryResourceType) >= (int)(other.Value * LeastPart));
}
