namespace Quenvell.Game;

/// <summary>What the player reads of those who work in cycles.</summary>
internal static class ProducerTexts
{
    /// <summary>"Starburst regions".</summary>
    public static string TitleOf(IProducers feature) => $"{feature.ProducerName[0]}{feature.ProducerName[1..].ToLowerInvariant()}s";

    /// <summary>Says that they were busy in his absence.</summary>
    public static string NewsOf(IProducers feature) => $"Your {feature.ProducerName}s produced many {feature.ProductsName}!";
}
