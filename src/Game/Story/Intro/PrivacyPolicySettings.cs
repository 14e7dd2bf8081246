namespace Quenvell.Data;

/// <summary>The pages behind the links in the terms to which the player agrees.</summary>
public sealed class PrivacyPolicySettings : IConfigurationAsset
{
    /// <summary>Pages by the id of their link.</summary>
    public Dictionary<string, PolicyPage> Links { get; set; } = [];
}

/// <summary>A web page, or a text to read instead.</summary>
public sealed class PolicyPage
{
    /// <summary>An address that begins with https, or an empty text.</summary>
    public string Address { get; set; } = "";

    /// <summary>Shown if there is no address or no browser opens.</summary>
    public string Text { get; set; } = "";
}
