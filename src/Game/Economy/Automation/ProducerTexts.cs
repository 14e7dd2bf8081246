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
