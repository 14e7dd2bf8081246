namespace Quenvell.Data;

/// <summary>The prices of all equations.</summary>
public sealed class EquationJsonObject
{
    public List<EquationItemJsonObject> Equations { get; set; } = [];
}

/// <summary>The price of one equation.</summary>
public sealed class EquationItemJsonObject
{
    public string Id { get; set; } = "";

    public Dictionary<ResourceTypeEnum, double>? Resource { get; set; }
}
