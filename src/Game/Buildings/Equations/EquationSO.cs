namespace Quenvell.Data;

/// <summary>What there is to say about the equations.</summary>
public sealed class EquationSO : IConfigurationAsset
{
    public List<EquationDescriptionSO> Equations { get; set; } = [];
}

/// <summary>One equation.</summary>
public sealed class EquationDescriptionSO : StoryStepSO
{
    /// <summary>By which its price is found.</summary>
    public string Id { get; set; } = "";

    /// <summary>The equation itself.</summary>
    public string Formula { get; set; } = "";

    /// <summary>What it means.</summary>
    public string Description { get; set; } = "";

    /// <summary>What holds in the player's universe once it is solved, after "From now on," or "Solve it, and".</summary>
    public string Law { get; set; } = "";

    /// <summary>How one sees it there.</summary>
    public DemonstrationEnum Shows { get; set; }

    /// <summary>What the player can do once it is solved, as "build gravitons", if it is more than to go on.</summary>
    public string Allows { get; set; } = "";
}
