/*
 * Supplies the display texts of the seven epochs, listed in the order of
 * GameProgressLayerTypeEnum, so that a value minus one is its index.
 */
namespace Quenvell.Game;

/// <summary>Name, date and icon of each epoch.</summary>
public static class Epochs
{
    public static IReadOnlyList<(string Name, string Time, string Icon)> All { get; } =
    [
        ("Quark epoch", "10<sup>−12</sup> seconds", "quark"),
        ("Nucleon epoch", "10<sup>−5</sup> seconds", "nucleon"),
        ("Atom epoch", "380,000 years", "atom"),
        ("Dark ages", "10 million years", "darkEnergy"),
        ("Star formation", "200 million years", "starCore"),
        ("Galaxy formation", "500 million years", "galaxy"),
        ("Reionization", "1 billion years", "photon"),
    ];

    /// <summary>
    /// Quark (1) reads index 0, and IntroCamera (10) gives "max"; the value must be at least 1.
    /// </summary>
    public static string NameOf(GameProgressLayerTypeEnum epoch) => (int)epoch <= All.Count ? All[(int)epoch - 1].Name : "max";
}
