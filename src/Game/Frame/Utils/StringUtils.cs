using System.Globalization;
using System.Text;

namespace Quenvell.Utils;

/// <summary>Formats names and amounts.</summary>
public static class StringUtils
{
    private const string MissingColor = "#EF0000";
    private const string EnoughColor = "#00FF00";

    /// <summary>Turns "StarFormation" into "Star Formation". Consecutive capitals as in "QGPLayer" stay together.</summary>
    public static string ToReadableFormatWithSpaces(string text)
    {
        var result = new StringBuilder(text.Length + 8);
        for (var i = 0; i < text.Length; i++)
        {
            if (i > 0 && char.IsUpper(text[i]) && !char.IsUpper(text[i - 1])) result.Append(' ');
            result.Append(text[i]);
        }

        return result.ToString();
    }

    public static string Capitalize(string text) => text.Length == 0 ? "" : char.ToUpperInvariant(text[0]) + text[1..];

    /// <summary>Returns the text as it is written within a sentence.</summary>
    public static string Uncapitalize(string text) => text.Length == 0 ? "" : char.ToLowerInvariant(text[0]) + text[1..];

    /// <summary>Returns the name with its article, such as "a Ferrum Core" or "an Ironstone Mesa".</summary>
    public static string WithArticle(string name) => $"{("AEIOUaeiou".Contains(name[0], StringComparison.Ordinal) ? "an" : "a")} {name}";

    /// <summary>Colours the first number of a text such as "5/10", depending on whether it reaches the second. Other texts are returned unchanged.</summary>
    public static string ColorRequirementText(string text)
    {
        var parts = text.Split('/');
        if (parts.Length < 2 || !Read(parts[0], out var amount) || !Read(parts[1], out var required)) return text;
        return $"<color={(amount < required ? MissingColor : EnoughColor)}>{amount}</color>/{required}";
    }

    /// <summary>Returns a list such as "Chalk, Iskavonc and Cethirob", or "Chalk, Iskavonc and 3 more" if at most three parts are allowed.</summary>
    public static string ToEnumeration(IReadOnlyList<string> names, int mostParts)
    {
        if (names.Count <= 1) return string.Concat(names);
        var told = names.Count > mostParts ? mostParts - 1 : names.Count - 1;
        return $"{string.Join(", ", names.Take(told))} and {(names.Count > mostParts ? $"{names.Count - told} more" : names[^1])}";
    }

    private static bool Read(string text, out int number) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number);
}
