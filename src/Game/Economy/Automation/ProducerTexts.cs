namespace Quenvell.Game;

/// <summary>What the player reads of those who work in cycles.</summary>
internal static class ProducerTexts
{
    /// <summary>"Starburst regions".</summary>
    public static string TitleOf(IProducers feature) => $"{feature.ProducerName[0]}{feature.ProducerName[1..].ToLowerInvariant()}s";

    /// <summary>"waits for 30 Electron": the first that the next cycle takes and the wallet lacks.</summary>
    public static string TellWaiting(IReadOnlyDictionary<ResourceTypeEnum, int> cost, ResourcesMediator wallet)
    {
        var (resource, amount) = cost.FirstOrDefault(part => !wallet.CheckIfPlayerHasRequiredResource(part.Key, part.Value));
        return amount == 0 ? "waits" : $"waits for {NumberUtils.ToShortScale(amount)} {ResourceTexts.NameOf(resource)}";
    }

    /// <summary>Says that they were busy in his absence.</summary>
    public static string NewsOf(IProducers feature) => $"Your {feature.ProducerName}s produced many {feature.ProductsName}!";
}
