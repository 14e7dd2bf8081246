namespace Quenvell.Data;

/// <summary>What lies behind the links of the page on which the player agrees.</summary>
public sealed class PrivacyPolicySettings : IConfigurationAsset
{
    /// <summary>By the link's id.</summary>
    public Dictionary<string, PolicyPage> Links { get; set; } = [];
}

/// <summary>A page on the net, or what to read instead.</summary>
public sealed class PolicyPage
{
    /// <summary>An address that begins with https, if there is one.</summary>
    public string Address { get; set; } = "";

    /// <summary>Shown where no address is set or no browser opens.</summary>
    public string Text { get; set; } = "";
}
