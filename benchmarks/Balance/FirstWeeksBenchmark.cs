namespace Corvamere.Benchmarks;

/// <summary>
/// Does a player who does what the game shows reach the end, and when? Arguments: keep=FOLDER keeps a save after each day, after=3 continues from day 3, and
/// days=5 ends with day 5. Without it the player stops after the last quest.
/// </summary>
public sealed class FirstWeeksBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        var weeks = new FirstWeeks(Asked("days") is { } days ? int.Parse(days) : null, Asked("keep"), int.Parse(Asked("after") ?? "0"));
        Add("First building", "first building", minutes: 8);
        Add("Atom layer", "atom layer", minutes: 60);
        Add("First star", "first star", days: 1);
        Add("First planet", "first planet", days: 3);
        Add("First civilization", "first civilization", days: 7);
        Add("Last quest", FirstWeeks.LastQuest, days: 21);
        report.Add("Longest time without something new", weeks.Diary.LongestWait, "min", 15);
        report.Add("Days without a claim", weeks.Missions.EmptyDays, "days", 0);
        report.Add("Days like the one before", weeks.Missions.DaysAlike, "days", 0);
        report.Add("Mornings without an upgrade to buy", weeks.PoorMornings, "days", 0);
        report.Add("Longest time with one mission only", weeks.Missions.LongestAlone, "min", 60);
        report.Add("Lost or paid twice", weeks.Faults, "times", 0);

        void Add(string question, string goal, double? minutes = null, double? days = null) =>
            report.Add(
                question, (days is null ? weeks.Diary[goal]?.Minutes : weeks.Diary[goal]?.Day) ?? double.PositiveInfinity,
                days is null ? "min" : "day", minutes ?? days);
    }

    private static string? Asked(string name) =>
        Array.Find(Environment.GetCommandLineArgs(), word => word.StartsWith(name + "=", StringComparison.Ordinal))?[(name.Length + 1)..];
}
