namespace Quenvell.Game;

/// <summary>What the player reads of those who work in cycles.</summary>
internal static class ProducerTexts
{
    /// <summary>"Starburst Region".</summary>
    public static string NameOf(ProducerTypeEnum kind) => StringUtils.ToReadableFormatWithSpaces($"{kind}");

    /// <summary>"Starburst regions".</summary>
    public static string TitleOf(ProducerTypeEnum kind) => $"{NameOf(kind)[0]}{NameOf(kind)[1..].ToLowerInvariant()}s";

    /// <summary>"waits for 30 Electron": the first that the next cycle takes and the wallet lacks.</summary>
    public static string TellWaiting(IReadOnlyDictionary<ResourceTypeEnum, int> cost, ResourcesMediator wallet)
    {
        var (resource, amount) = cost.FirstOrDefault(part => !wallet.CheckIfPlayerHasRequiredResource(part.Key, part.Value));
        return amount == 0 ? "waits" : $"waits for {NumberUtils.ToShortScale(amount)} {ResourceTexts.NameOf(resource)}";
    }

    /// <summary>Says that they were busy in his absence.</summary>
    public static string NewsOf(ProducerTypeEnum kind) =>
        $"Your {NameOf(kind)}s produced many Elements{(kind == ProducerTypeEnum.StarburstRegion ? " and Star Cores" : "")}!";
}
