namespace Quenvell.Game;

/// <summary>Computes how far towns have grown. Each delivery lets a town grow.</summary>
public sealed class TownStages(CivilizationsSO settings, CivilizationMediator civilizations)
{
    /// <summary>Far more than any stage needs, but few enough that the deliveries to all towns can be added.</summary>
    private const int MostDeliveries = 1_000_000;

    public int Count => settings.TownStages.Count;

    public TownStageSO this[Index stage] => settings.TownStages[stage];

    public static int DeliveriesTo(CivilizationData civilization) =>
        Math.Min(MostDeliveries, Math.Max(civilization.DeliveryCount, civilization.CivilizationTaskBasicData.Count));

    /// <summary>Returns the index of the stage after this many deliveries. The fraction is the progress to the next stage.</summary>
    public float Find(int deliveries)
    {
        var stage = Count - 1;
        while (stage > 0 && settings.TownStages[stage].Deliveries > deliveries) stage--;
        if (stage == Count - 1) return stage;
        var from = settings.TownStages[stage].Deliveries;
        var to = settings.TownStages[stage + 1].Deliveries;
        return stage + (float)(deliveries - from) / (to - from);
    }

    public TownStageSO StageOf(CivilizationData civilization) => this[IndexOf(civilization)];

    /// <summary>Returns the stage after the one that the town reaches with this many more deliveries, or null after the last.</summary>
    public TownStageSO? FindNext(CivilizationData civilization, int deliveries) =>
        (int)Find(DeliveriesTo(civilization) + deliveries) + 1 is var next && next < Count ? this[next] : null;

    /// <summary>Whether the town has reached the last stage.</summary>
    public bool IsGrown(CivilizationData civilization) => StageOf(civilization) == this[^1];

    /// <summary>Whether the town is a city or a metropolis, which have rings around their planets.</summary>
    public bool HasRing(CivilizationData civilization) => IndexOf(civilization) >= Count - 2;

    /// <summary>Whether a town of this people has reached the last stage.</summary>
    public bool HasMetropolis(CivilizationTypeEnum people)
    {
        foreach (var civilization in civilizations.GetDataFromSave()) if (civilization.CivilizationType == people && IsGrown(civilization)) return true;
        return false;
    }

    /// <summary>Whether the last delivery has brought the town to a new stage.</summary>
    public bool HasRisen(CivilizationData civilization) => DeliveriesTo(civilization) is > 0 and var count && (int)Find(count) > (int)Find(count - 1);

    /// <summary>Returns the town's gift to the player for its current stage.</summary>
    public Dictionary<ResourceTypeEnum, int> GiftOf(CivilizationData civilization) => FindGift(civilization, IndexOf(civilization));

    /// <summary>Returns what the town makes in each cycle besides the products of its people, before its income is counted.</summary>
    public IEnumerable<(ResourceTypeEnum Resource, int Amount)> FindExtras(CivilizationData civilization) =>
        from stage in Enumerable.Range(0, IndexOf(civilization) + 1)
        where this[stage].GiftPerCycle > 0
        from resource in FindGift(civilization, stage).Keys
        select (resource, this[stage].GiftPerCycle);

    /// <summary>Names the town's gift for its current stage, as in "100 carbon-13". Empty if there is none.</summary>
    public string TellGift(CivilizationData civilization) => TellGift(GiftOf(civilization));

    /// <summary>Returns the town's gift for the stage that it reaches with this total number of deliveries.</summary>
    public Dictionary<ResourceTypeEnum, int> GiftAfter(CivilizationData civilization, int deliveries) => FindGift(civilization, (int)Find(deliveries));

    /// <summary>Whether the town reaches a new stage with this many more deliveries.</summary>
    public bool Rises(CivilizationData civilization, int deliveries) => (int)Find(DeliveriesTo(civilization) + deliveries) > IndexOf(civilization);

    /// <summary>Names the stage that the town reaches with this many more deliveries, as in "a village". Empty if it stays at its current stage.</summary>
    public string TellGrown(CivilizationData civilization, int deliveries) =>
        Rises(civilization, deliveries) ? $"a {this[(int)Find(DeliveriesTo(civilization) + deliveries)].Name.ToLowerInvariant()}" : "";

    /// <summary>Tells how many wishes are left to the next stage, and when it is possible.</summary>
    /// <param name="secondsLeft">Seconds until enough wishes have come again. 0 if there are enough now, infinite if that can't be foreseen.</param>
    public string TellNext(CivilizationData civilization, double secondsLeft)
    {
        var deliveries = DeliveriesTo(civilization);
        if ((int)Find(deliveries) + 1 is var next && next == Count) return "It has all it needs";
        var wishes = this[next].Deliveries - deliveries;
        var when = secondsLeft > 0 && double.IsFinite(secondsLeft) ? $", possible in {TimeUtils.ToLength(secondsLeft)}" : "";
        return $"{wishes} more {(wishes == 1 ? "wish" : "wishes")} to a {this[next].Name.ToLowerInvariant()}{when}";
    }

    /// <summary>Tells what the next stage brings to the player.</summary>
    public string TellGain(CivilizationData civilization)
    {
        if (IndexOf(civilization) + 1 is var next && next == Count) return "What it pays is rare elsewhere.";
        var income = Math.Round(100 * (this[next].Income / this[next - 1].Income - 1));
        var gift = TellGift(FindGift(civilization, next));
        var gain = gift.Length == 0 ? this[next].Brings : this[next].GiftPerCycle > 0 ? $"{gift} and more each day" : $"{gift} for you";
        return $"+{income}% income, {gain}";
    }

    /// <summary>Returns the growth of a town after this many deliveries, from 0 for a camp to 1 for the last stage.</summary>
    public float GrowthAfter(int deliveries) => Find(deliveries) / (Count - 1);

    public float GrowthOf(CivilizationData civilization) => GrowthAfter(DeliveriesTo(civilization));

    /// <summary>How far the town had grown before the last delivery, from 0 to 1.</summary>
    public float GrowthBefore(CivilizationData civilization) => GrowthAfter(Math.Max(0, DeliveriesTo(civilization) - 1));

    /// <summary>Text such as "100 carbon-13".</summary>
    public static string TellGift(Dictionary<ResourceTypeEnum, int> gift) =>
        string.Join(" and ", gift.Select(static given => $"{given.Value} {ResourceTexts.NameOf(given.Key, given.Value)}"));

    private int IndexOf(CivilizationData civilization) => (int)Find(DeliveriesTo(civilization));

    private Dictionary<ResourceTypeEnum, int> FindGift(CivilizationData civilization, int stage) =>
        settings.Civilizations.GetValueOrDefault(civilization.CivilizationType)?.Gifts.ElementAtOrDefault(stage - 1) ?? [];
}
