namespace Corvamere.Benchmarks;

/// <summary>Does somebody who does what the game shows him get to its end, and when?</summary>
public sealed class FirstWeeksBenchmark : IBenchmark
{
    private const int Days = 25;
    private const int Quests = 15;

    public void Run(Report report)
    {
        var weeks = new FirstWeeks(Days);
        Add("First building", "first building", minutes: 8);
        Add("Atom layer", "atom layer", minutes: 60);
        Add("First star", "first star", days: 1);
        Add("First planet", "first planet", days: 3);
        Add("First civilization", "first civilization", days: 7);
        Add("Last quest", $"quest {Quests}", days: 21);
        report.Add("Longest time without something new", weeks.LongestWait.Minutes, "min", 15);
        foreach (var (moment, what) in weeks.Events) report.Add($"  {what}: day {moment.Day}, played", moment.Minutes, "min");

        void Add(string question, string goal, double? minutes = null, double? days = null) =>
            report.Add(question, (days is null ? weeks[goal]?.Minutes : weeks[goal]?.Day) ?? double.PositiveInfinity, days is null ? "min" : "day", minutes ?? days);
    }
}
