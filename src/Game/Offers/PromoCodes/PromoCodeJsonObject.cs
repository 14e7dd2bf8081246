namespace Quenvell.Data;

/// <summary>The document of a promo code. It comes from outside, so the names in it may be unknown.</summary>
public sealed class PromoCodeJsonObject
{
    public string? PromoCodeId { get; set; }

    public PromoCodeRewardsJsonObject? PromoCodeRewards { get; set; }
}

public sealed class PromoCodeRewardsJsonObject
{
    public Dictionary<string, double>? Resources { get; set; }

    public Dictionary<string, double>? Currencies { get; set; }

    /// <summary>Equipment, and the seconds for which the player can wear it.</summary>
    public Dictionary<string, double>? Items { get; set; }
}
