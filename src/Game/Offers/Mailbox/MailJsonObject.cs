using System.Text.Json.Serialization;

namespace Quenvell.Data;

public sealed class MailJsonObject
{
    public List<MailItemJsonObject> Mails { get; set; } = [];
}

/// <summary>A letter and the action of its button.</summary>
public sealed class MailItemJsonObject
{
    public string Id { get; set; } = "";

    public string? Title { get; set; }

    public string? Date { get; set; }

    public string? Message { get; set; }

    public CallToActionTypeEnum CallToActionType { get; set; }

    /// <summary>The address comes from outside, so it is opened only if it is a web address.</summary>
    public string? URL { get; set; }

    public Dictionary<ResourceTypeEnum, double>? ResourceRewards { get; set; }

    public Dictionary<ResourceTypeEnum, double>? CurrencyRewards { get; set; }

    public Dictionary<EquipmentTypeEnum, double>? EquipmentRewards { get; set; }

    public string? PromoCode { get; set; }

    /// <summary>The resources in the letter, depending on the action of its button.</summary>
    [JsonIgnore]
    public Dictionary<ResourceTypeEnum, double> Resources => CallToActionType switch
    {
        CallToActionTypeEnum.ClaimResource => ResourceRewards ?? [],
        CallToActionTypeEnum.ClaimCurrency => CurrencyRewards ?? [],
        _ => [],
    };

    /// <summary>The equipment in the letter, and the seconds for which the player can wear it.</summary>
    [JsonIgnore]
    public Dictionary<EquipmentTypeEnum, double> Equipment => CallToActionType == CallToActionTypeEnum.ClaimItem ? EquipmentRewards ?? [] : [];

    [JsonIgnore]
    public bool HasRewards => Resources.Count + Equipment.Count > 0;

    /// <summary>Whether the button of the letter has an action. Letters without one are not shown.</summary>
    [JsonIgnore]
    public bool IsOfUse => CallToActionType switch
    {
        CallToActionTypeEnum.None => false,
        CallToActionTypeEnum.OpenURL => !string.IsNullOrWhiteSpace(URL),
        _ => true,
    };
}
