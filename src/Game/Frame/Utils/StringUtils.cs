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
}
