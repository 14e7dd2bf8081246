namespace Quenvell.Game;

internal static class ProducerTexts
{
    /// <summary>Text such as "Starburst regions".</summary>
    public static string TitleOf(string producerName) => $"{producerName[0]}{producerName[1..].ToLowerInvariant()}s";

    /// <summary>News for a player who was away while the producers were busy.</summary>
    public static string NewsOf(IProducers feature) => $"Your {feature.ProducerName}s produced many {feature.ProductsName}!";
}
