namespace Quenvell.Data;

/// <summary>The document of a code. The names in it come from outside and may mean nothing here.</summary>
public sealed class PromoCodeJsonObject
{
    public string? PromoCodeId { get; set; }

    public PromoCodeRewardsJsonObject? PromoCodeRewards { get; set; }
}

/// <summary>What a code pays.</summary>
public sealed class PromoCodeRewardsJsonObject
{
    public Dictionary<string, double>? Resources { get; set; }

    public Dictionary<string, double>? Currencies { get; set; }

    /// <summary>What one may wear, and for how many seconds.</summary>
    public Dictionary<string, double>? Items { get; set; }
}
