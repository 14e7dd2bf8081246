using System.Globalization;

namespace Quenvell.Game;

/// <summary>Short texts about isotopes.</summary>
public static class IsotopeTexts
{
    private static readonly Dictionary<string, string> Units = new()
    {
        ["y"] = "years", ["d"] = "days", ["h"] = "hours", ["min"] = "minutes", ["s"] = "seconds", ["ms"] = "milliseconds", ["µs"] = "microseconds",
        ["ns"] = "nanoseconds", ["ps"] = "picoseconds", ["as"] = "attoseconds", ["zs"] = "zeptoseconds", ["ys"] = "yoctoseconds",
    };

    /// <summary>Returns "Carbon-12", for example. The element is null for isotopes without protons.</summary>
    public static string NameOf(IsotopeDetailsSO details, string? element) => element is not null ? $"{element}-{details.PositionX + details.PositionY}"
        : details.PositionX == 1 ? "A free neutron"
        : $"{details.PositionX} neutrons";

    /// <summary>Tells how common the isotope is, or else how long it lasts.</summary>
    public static string Tell(IsotopeDetailsSO details, string? element, bool isOwned) =>
        details.Abundance.Length > 0 ? $"{Round(details.Abundance)} of {(isOwned ? "your" : "all")} {element?.ToLowerInvariant()} is of this kind."
        : details.HalfLife == "Stable" ? "It lasts forever."
        : details.HalfLife.Length > 0 ? $"Half of it is gone after {InWords(details.HalfLife)}."
        : "Nobody has measured how long it lasts.";

    /// <summary>Share of the isotope in its element, from 0 to 1.</summary>
    public static float ShareOf(IsotopeDetailsSO details) =>
        details.Abundance.Length == 0 ? 0 : float.Parse(details.Abundance.Split(' ')[0], CultureInfo.InvariantCulture) / 100;

    /// <summary>Rounds to two decimals, but only from 1 % on, so that small values don't become 0.</summary>
    private static string Round(string abundance) =>
        float.Parse(abundance.Split(' ')[0], CultureInfo.InvariantCulture) is >= 1 and var share
            ? string.Create(CultureInfo.InvariantCulture, $"{share:0.##} %")
            : abundance;

    private static string InWords(string halfLife)
    {
        var unit = halfLife.LastIndexOf(' ');
        var value = double.TryParse(halfLife[..unit], CultureInfo.InvariantCulture, out var number)
            ? number.ToString(number < 10 ? "0.##" : "0", CultureInfo.InvariantCulture)
            : halfLife[..unit].Replace("≈", "about ").Replace(">", "more than ").Replace("<", "less than ");
        var units = Units[halfLife[(unit + 1)..]];
        return $"{value} {(value.Split(' ')[^1] == "1" ? units.TrimEnd('s') : units)}";
    }
}
