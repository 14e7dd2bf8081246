using System.Text.Json.Serialization;

namespace Quenvell.Data;

/// <summary>The letters that players get.</summary>
public sealed class MailJsonObject
{
    public List<MailItemJsonObject> Mails { get; set; } = [];
}

/// <summary>A letter and what its button does.</summary>
public sealed class MailItemJsonObject
{
    public string Id { get; set; } = "";

    public string? Title { get; set; }

    public string? Date { get; set; }

    public string? Message { get; set; }

    public CallToActionTypeEnum CallToActionType { get; set; }

    /// <summary>Comes from outside: it is opened only as a web address.</summary>
    public string? URL { get; set; }

    public Dictionary<ResourceTypeEnum, double>? ResourceRewards { get; set; }

    public Dictionary<ResourceTypeEnum, double>? CurrencyRewards { get; set; }

    public Dictionary<EquipmentTypeEnum, double>? EquipmentRewards { get; set; }

    public string? PromoCode { get; set; }

    /// <summary>What lies in it, by what its button does.</summary>
    [JsonIgnore]
    public Dictionary<ResourceTypeEnum, double> Resources => CallToActionType switch
    {
        CallToActionTypeEnum.ClaimResource => ResourceRewards ?? [],
        CallToActionTypeEnum.ClaimCurrency => CurrencyRewards ?? [],
        _ => [],
    };

    /// <summary>What one may wear, and for how many seconds.</summary>
    [JsonIgnore]
    public Dictionary<EquipmentTypeEnum, double> Equipment => CallToActionType == CallToActionTypeEnum.ClaimItem ? EquipmentRewards ?? [] : [];

    [JsonIgnore]
    public bool HasRewards => Resources.Count + Equipment.Count > 0;

    /// <summary>An invitation without an address leads nowhere.</summary>
    [JsonIgnore]
    public bool IsOfUse => CallToActionType switch
    {
        CallToActionTypeEnum.None => false,
        CallToActionTypeEnum.OpenURL => !string.IsNullOrWhiteSpace(URL),
        _ => true,
    };
}
