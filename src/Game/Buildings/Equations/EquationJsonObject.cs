namespace Quenvell.Data;

/// <summary>The equations and what they cost.</summary>
public sealed class EquationJsonObject
{
    public List<EquationItemJsonObject> Equations { get; set; } = [];
}

/// <summary>What one equation costs.</summary>
public sealed class EquationItemJsonObject
{
    public string Id { get; set; } = "";

    public Dictionary<ResourceTypeEnum, double>? Resource { get; set; }
}
