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

    /// <summary>What holds in the player's universe after the solution. Follows "From now on," or "Solve it, and" in a sentence.</summary>
    public string Law { get; set; } = "";

    /// <summary>How the world demonstrates the law.</summary>
    public DemonstrationEnum Shows { get; set; }

    /// <summary>What the player can do after the solution, such as "build gravitons". Empty if nothing in particular.</summary>
    public string Allows { get; set; } = "";

    /// <summary>What changes or comes next in the story, if the equation allows nothing in particular. Follows "Now" in a sentence.</summary>
    public string Brings { get; set; } = "";

    /// <summary>What the player gains. Follows "Now" in a sentence.</summary>
    public string Gain => Allows.Length > 0 ? $"you can {Allows}" : Brings;
}
