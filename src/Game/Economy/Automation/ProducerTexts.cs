namespace Quenvell.Game;

internal static class ProducerTexts
{
    /// <summary>Text such as "Starburst regions".</summary>
    public static string TitleOf(string producerName) => $"{producerName[0]}{producerName[1..].ToLowerInvariant()}s";

    /// <summary>Text such as "waits for 30 electrons", about the first resource that the next cycle takes and the wallet lacks.</summary>
    public static string TellWaiting(IReadOnlyDictionary<ResourceTypeEnum, int> cost, ResourcesMediator wallet) =>
        FindMissing(cost, wallet) is var (resource, amount)
            ? $"waits for {ResourceTexts.Tell(resource, amount)}"
            : "waits";

    /// <summary>Text such as "3 stood still for want of electrons", or an empty one while all producers work.</summary>
    public static string TellIdle(IProducers feature, TimeManager timers, ResourcesMediator wallet)
    {
        var missing = feature.GetCycles()
            .Where(cycle => !timers.HasTimer(cycle.UID, feature.CycleTimer))
            .Select(cycle => FindMissing(cycle.Cost, wallet)).OfType<KeyValuePair<ResourceTypeEnum, int>>().ToList();
        return missing.Count == 0 ? "" : $"{missing.Count} stood still for want of {ResourceTexts.NameOf(missing[0].Key, missing[0].Value)}";
    }

    /// <summary>News for a player who was away while the producers were busy.</summary>
    public static string NewsOf(IProducers feature) => $"Your {feature.ProducerName}s produced many {feature.ProductsName}!";

    private static KeyValuePair<ResourceTypeEnum, int>? FindMissing(IReadOnlyDictionary<ResourceTypeEnum, int> cost, ResourcesMediator wallet)
    {
        foreach (var part in cost)
        {
            if (!wallet.CheckIfPlayerHasRequiredResource(part.Key, part.Value)) return part;
        }

        return null;
    }
}
