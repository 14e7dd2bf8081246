namespace Quenvell.Game;

/// <summary>How the epochs are called, and how old the universe was then.</summary>
public static class Epochs
{
    public static IReadOnlyList<(string Name, string Time, string Icon, CompendiumTypeEnum Page)> All { get; } =
    [
        ("Quark epoch", "10<sup>−12</sup> seconds", "quark", CompendiumTypeEnum.PlanckEpoch),
        ("Nucleon epoch", "10<sup>−5</sup> seconds", "nucleon", CompendiumTypeEnum.HadronEpoch),
        ("Atom epoch", "380,000 years", "electron", CompendiumTypeEnum.NucleosynthesisEpoch),
        ("Dark ages", "10 million years", "darkEnergy", CompendiumTypeEnum.DarkAgesEpoch),
        ("Star formation", "200 million years", "starCore", CompendiumTypeEnum.StarFormationEpoch),
        ("Galaxy formation", "500 million years", "galaxy", CompendiumTypeEnum.GalaxyFormationEpoch),
        ("Reionization", "1 billion years", "photon", CompendiumTypeEnum.ReionizationEpoch),
    ];

    public static string NameOf(GameProgressLayerTypeEnum epoch) => (int)epoch <= All.Count ? All[(int)epoch - 1].Name : "max";
}
