namespace Quenvell.UI;

/// <summary>Finds the text below the title of an open mission in the quest window.</summary>
public sealed class MissionDescriptions(
    MissionGuide guide, ErrandPlaces places, ErrandTexts texts, SitePrices prices, WorkAtHand atHand, GameProgressManager epochs)
{
    /// <summary>In characters. A longer text doesn't fit into two lines.</summary>
    private const int LongestDescription = 105;

    /// <summary>What the listed missions wait for. Only the first of those that wait for the same thing says so.</summary>
    private readonly HashSet<string> _awaited = [];

    /// <summary>Must be called before the descriptions of a list.</summary>
    public void BeginList() => _awaited.Clear();

    /// <summary>Says what the player can do at once, waits for or has to get first. Otherwise returns the mission's description.</summary>
    public string Describe(MissionData data, MissionProgress progress)
    {
        var mission = data.Settings;
        if (progress.HasAll && guide.WaitsInEpochs(data)) return TellEpoch((GameProgressLayerTypeEnum)mission.TargetMissionValue - 1);
        if (guide.FindOpening(mission) is { } opening) return TellOpening(opening);
        if (places.Find(mission)?.Site is { } site && prices.TellPayment(site) is { Length: > 0 } payment) return $"Rest at the site, and it takes {payment}.";
        if (atHand.Find(mission.Errand) is var (note, _)) return $"{note}.";
        if (!guide.CanLeadTo(mission) && texts.TellWait(mission.Errand) is { Length: > 0 } wait && _awaited.Add(wait))
            return guide.FindPaying(mission.Errand) is { } paying ? $"{wait}. \"{paying.MissionTitle}\" pays some." : $"{wait}.";
        if (texts.TellLack(mission.Errand) is { Length: > 0 } lack) return $"{lack}.";
        if (places.Find(mission) is not { TakesAnyLoad: true, Price: { } price }) return mission.MissionDescription;
        var priced = $"{mission.MissionDescription} Costs {ResourceTexts.Tell(price)}.";
        return priced.Length <= LongestDescription ? priced : mission.MissionDescription;
    }

    private string TellEpoch(GameProgressLayerTypeEnum epoch)
    {
        var promise = Epochs.PromiseOf(epoch);
        var price = epochs.GetMissingResources().Select(static missing => KeyValuePair.Create(missing.Resource, missing.Amount));
        var priced = $"Costs {ResourceTexts.Tell(price)}. {promise}.";
        return priced.Length <= LongestDescription ? priced : $"You have all that it takes. {promise}.";
    }

    /// <summary>Names the mission as the list does, which is by its stage while the reward for that waits.</summary>
    private static string TellOpening(MissionData data)
    {
        var opening = data.Settings;
        if (opening.Stages.Count == 0) return $"Its site opens with the reward for \"{opening.MissionTitle}\".";
        var title = data is { HasReward: true, Stage: { } stage } ? stage.Title : opening.MissionTitle;
        return $"Its site opens at the end of \"{title}\": {data.CurrentTargetMissionValue} of {opening.TargetMissionValue} so far.";
    }
}
