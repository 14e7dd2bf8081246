using System.Text;

namespace Quenvell.Utils;

/// <summary>Formats names.</summary>
public static class StringUtils
{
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

    /// <summary>Returns a list such as "Chalk, Iskavonc and Cethirob", or "Chalk, Iskavonc and 3 more" if at most three parts are allowed.</summary>
    public static string ToEnumeration(IReadOnlyList<string> names, int mostParts)
    {
        if (names.Count <= 1) return string.Concat(names);
        var told = names.Count > mostParts ? mostParts - 1 : names.Count - 1;
        return $"{string.Join(", ", names.Take(told))} and {(names.Count > mostParts ? $"{names.Count - told} more" : names[^1])}";
    }
}
