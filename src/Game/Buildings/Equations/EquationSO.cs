namespace Quenvell.Data;

/// <summary>The texts and conditions of all equations.</summary>
public sealed class EquationSO : IConfigurationAsset
{
    public List<EquationDescriptionSO> Equations { get; set; } = [];
}

/// <summary>The texts and conditions of one equation.</summary>
public sealed class EquationDescriptionSO : StoryStepSO
{
    /// <summary>Identifies the equation in saves and in the table of prices.</summary>
    public string Id { get; set; } = "";

    public string Formula { get; set; } = "";

    public string Description { get; set; } = "";
}
