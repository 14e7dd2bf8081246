/*
 * Collects formatted lines during a benchmark and prints them as an aligned table at its end.
 */
namespace Corvamere.Benchmarks;

/// <summary>A table of results and their limits.</summary>
public sealed class Report
{
    private readonly List<(string Question, string Answer, string Goal)> _lines = [];

    /// <summary>
    /// The unrounded value is compared, so 100.001 against 100 prints as 100 yet is TOO MUCH.
    /// </summary>
    public void Add(string question, double value, string unit, double? atMost = null) =>
        _lines.Add((question, $"{value:0.##} {unit}", atMost is null ? "" : value <= atMost ? $"good, up to {atMost}" : $"TOO MUCH, up to {atMost}"));

    public void Print(string title)
    {
        // Max throws on an empty list, so add a line before printing.
        var width = _lines.Max(line => line.Question.Length);
        Console.WriteLine(title);
        foreach (var (question, answer, goal) in _lines) Console.WriteLine($"  {question.PadRight(width)}  {answer,14}  {goal}");
        Console.WriteLine();
    }
}
