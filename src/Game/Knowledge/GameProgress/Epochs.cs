namespace Quenvell.Game;

/// <summary>Name and date of each epoch, and what the player gains by completing it.</summary>
public static class Epochs
{
    public static IReadOnlyList<(string Name, string Time, string Icon, CompendiumTypeEnum Page, string Gain)> All { get; } =
    [
        ("Quark epoch", "10<sup>−12</sup> seconds", "quark", CompendiumTypeEnum.PlanckEpoch, "Quarks hold together, and nucleons are next"),
        ("Nucleon epoch", "10<sup>−5</sup> seconds", "nucleon", CompendiumTypeEnum.HadronEpoch, "Atoms can form, and soon you meet them"),
        ("Atom epoch", "380,000 years", "atom", CompendiumTypeEnum.NucleosynthesisEpoch, "Light flies free, and the way to space opens"),
        ("Dark ages", "10 million years", "darkEnergy", CompendiumTypeEnum.DarkAgesEpoch, "The dark ends, and stars light up everywhere"),
        ("Star formation", "200 million years", "starCore", CompendiumTypeEnum.StarFormationEpoch, "New regions wait in space"),
        ("Galaxy formation", "500 million years", "galaxy", CompendiumTypeEnum.GalaxyFormationEpoch, ""),
        ("Reionization", "1 billion years", "photon", CompendiumTypeEnum.ReionizationEpoch, ""),
    ];

    public static string GainOf(GameProgressLayerTypeEnum epoch) => All[(int)epoch - 1].Gain;

    /// <summary>What the player can look forward to while they fill the epoch.</summary>
    public static string PromiseOf(GameProgressLayerTypeEnum epoch) =>
        (int)epoch <= All.Count && GainOf(epoch) is { Length: > 0 } gain ? $"Once full: {StringUtils.Uncapitalize(gain)}" : "A full epoch opens the next one";

    public static string NameOf(GameProgressLayerTypeEnum epoch) => (int)epoch <= All.Count ? All[(int)epoch - 1].Name : "max";
}
