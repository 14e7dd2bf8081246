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
}
