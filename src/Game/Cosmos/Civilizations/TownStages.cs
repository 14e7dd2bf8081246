namespace Quenvell.Game;

/// <summary>How far towns have come: each delivery lets them grow, from stage to stage.</summary>
public sealed class TownStages(CivilizationsSO settings, CivilizationMediator civilizations)
{
    /// <summary>Far more than any stage asks for, so that all towns together can still be counted.</summary>
    private const int MostDeliveries = 1_000_000;

    public int Count => settings.TownStages.Count;

    public TownStageSO this[Index stage] => settings.TownStages[stage];

    public static int DeliveriesTo(CivilizationData civilization) =>
        Math.Min(MostDeliveries, Math.Max(civilization.DeliveryCount, civilization.CivilizationTaskBasicData.Count));

    /// <summary>The stage after so many deliveries, and the part of the way to the next.</summary>
    public float Find(int deliveries)
    {
        var stage = Count - 1;
        while (stage > 0 && settings.TownStages[stage].Deliveries > deliveries) stage--;
        if (stage == Count - 1) return stage;
        var (from, to) = (settings.TownStages[stage].Deliveries, settings.TownStages[stage + 1].Deliveries);
        return stage + (float)(deliveries - from) / (to - from);
    }

    /// <summary>What its town is by now.</summary>
    public TownStageSO StageOf(CivilizationData civilization) => this[(int)Find(DeliveriesTo(civilization))];

    /// <summary>What comes after all that so many more deliveries make of it, or null.</summary>
    public TownStageSO? FindNext(CivilizationData civilization, int deliveries) =>
        (int)Find(DeliveriesTo(civilization) + deliveries) + 1 is var next && next < Count ? this[next] : null;

    /// <summary>Its town is all that it can be.</summary>
    public bool IsGrown(CivilizationData civilization) => StageOf(civilization) == this[^1];

    /// <summary>One of its towns is.</summary>
    public bool HasMetropolis(CivilizationTypeEnum people)
    {
        foreach (var civilization in civilizations.GetDataFromSave()) if (civilization.CivilizationType == people && IsGrown(civilization)) return true;
        return false;
    }

    /// <summary>The last delivery has made more of it than it was.</summary>
    public bool HasRisen(CivilizationData civilization) => DeliveriesTo(civilization) is > 0 and var count && (int)Find(count) > (int)Find(count - 1);

    /// <summary>What the player gets from it with the stage that it has reached.</summary>
    public Dictionary<ResourceTypeEnum, int> GiftOf(CivilizationData civilization) => FindGift(civilization, (int)Find(DeliveriesTo(civilization)));

    /// <summary>"100 Carbon-13", or nothing.</summary>
    public string TellGift(CivilizationData civilization) => TellGift(GiftOf(civilization));

    /// <summary>What it brings with the stage after so many deliveries in all.</summary>
    public string TellGiftAfter(CivilizationData civilization, int deliveries) => TellGift(FindGift(civilization, (int)Find(deliveries)));

    /// <summary>"a village", if so many more deliveries make one of it.</summary>
    public string TellGrown(CivilizationData civilization, int deliveries)
    {
        var stage = (int)Find(DeliveriesTo(civilization) + deliveries);
        return stage > (int)Find(DeliveriesTo(civilization)) ? $"a {this[stage].Name.ToLowerInvariant()}" : "";
    }

    /// <summary>How far it is to the next stage, and what that brings; empty after the last.</summary>
    public string TellNext(CivilizationData civilization)
    {
        var deliveries = DeliveriesTo(civilization);
        if ((int)Find(deliveries) + 1 is var next && next == Count) return "";
        var (wishes, more) = (this[next].Deliveries - deliveries, Math.Round(100 * (this[next].Income - this[next - 1].Income)));
        var gift = TellGift(FindGift(civilization, next)) is { Length: > 0 } gifts ? $"{gifts} for you" : this[next].Brings;
        return $"{wishes} more {(wishes == 1 ? "wish" : "wishes")} to a {this[next].Name.ToLowerInvariant()}: +{more}% income, {gift}";
    }

    /// <summary>From 0 for a camp to 1 for the last stage.</summary>
    public float GrowthAfter(int deliveries) => Find(deliveries) / (Count - 1);

    public float GrowthOf(CivilizationData civilization) => GrowthAfter(DeliveriesTo(civilization));

    /// <summary>How far the town had grown before the last delivery, from 0 to 1.</summary>
    public float GrowthBefore(CivilizationData civilization) => GrowthAfter(Math.Max(0, DeliveriesTo(civilization) - 1));

    private static string TellGift(Dictionary<ResourceTypeEnum, int> gift) =>
        string.Join(" and ", gift.Select(static given => $"{given.Value} {ResourceTexts.NameOf(given.Key, given.Value)}"));

    private Dictionary<ResourceTypeEnum, int> FindGift(CivilizationData civilization, int stage) =>
        settings.Civilizations.GetValueOrDefault(civilization.CivilizationType)?.Gifts.ElementAtOrDefault(stage - 1) ?? [];
}
