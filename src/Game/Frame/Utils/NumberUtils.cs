using System.Globalization;

namespace Corvamere.Utils;

/// <summary>Formats amounts with at most four characters and a suffix. Numbers are cut, never rounded up.</summary>
public static class NumberUtils
{
    /// <summary>Maximum length of the number before the suffix, including its decimal point.</summary>
    public const int MaxDigitsCount = 4;

    private const double Step = 1000;
    private const double Smallest = 0.01;
    private const double Largest = 999e15;

    /// <summary>The suffixes. Each stands for a thousand times the one before.</summary>
    public enum ShortScale
    {
        k = 1,
        M = 2,
        B = 3,
        T = 4,
        Q = 5,
    }

    /// <summary>Formats 1,234 as "1.23k". Numbers beyond the last suffix are shown as the largest one that fits.</summary>
    public static string ToShortScale(double number)
    {
        if (number <= -Smallest) return "-" + ToShortScale(-number);
        number = Math.Min(number, Largest);
        var steps = StepsOf(number);
        return Cut(number / Math.Pow(Step, steps), SuffixOf(steps));
    }

    /// <summary>Calculates in single precision, which can change the last digit: 3,300,000,000 becomes "3.29B".</summary>
    public static string ToShortScale(float number)
    {
        if (number <= -Smallest) return "-" + ToShortScale(-number);
        if (number >= Largest) return ToShortScale(Largest);
        var steps = StepsOf(number);
        return Cut(number / (float)Math.Pow(Step, steps), SuffixOf(steps));
    }

    public static string ToShortScale(int number) => ToShortScale((double)number);

    private static int StepsOf(double number)
    {
        var steps = 0;
        for (var rest = Math.Floor(number / Step); rest > 0; rest = Math.Floor(rest / Step)) steps++;
        return steps;
    }

    private static string SuffixOf(int steps) => steps == 0 ? "" : Enum.GetName((ShortScale)steps)!;

    private static string Cut(double value, string suffix)
    {
        // A smaller number would be cut to 0 anyway, and might be formatted with an exponent.
        if (value < Smallest) return "0" + suffix;
        Span<char> memory = stackalloc char[32];
        value.TryFormat(memory, out var length, "G15", CultureInfo.InvariantCulture);
        var text = memory[..Math.Min(length, MaxDigitsCount)];
        return string.Concat(text.Contains('.') ? text.TrimEnd('0').TrimEnd('.') : text, suffix);
    }
}
