/*
 * Publishes the desktop program into a temporary folder, then starts it five times and reports
 * median waiting times. Each started program prints a line for each of its first two pictures, and
 * the moment a line arrives is the measured time. The folder holds the program and all data
 * folders, and is deleted even when a step throws.
 */
using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Corvamere.Benchmarks;

/// <summary>How long does the player wait for the first window, and for the first picture of the game? This starts the published program.</summary>
public sealed class RealStart : IBenchmark
{
    private const int Starts = 5;

    public void Run(Report report)
    {
        var folder = Directory.CreateTempSubdirectory("start-").FullName;
        try
        {
            var program = Publish(Path.Combine(folder, "program"));
            // Each start gets its own data folder, so none finds files of an earlier one. ToArray
            // runs the starts here, one after another, and only once.
            var times = Enumerable.Range(0, Starts).Select(start => Start(program, Path.Combine(folder, $"data{start}"))).ToArray();
            report.Add("the window shows that something is coming", Median(times.Select(static time => time.Window)), "ms", 700);
            report.Add("the game shows its own picture", Median(times.Select(static time => time.Game)), "ms", 3000);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>
    /// The compiler fills in the path of this source file, from which the project is found, so the
    /// sources must still be where they were compiled.
    /// </summary>
    private static string Publish(string folder, [CallerFilePath] string here = "")
    {
        var project = Path.Combine(Path.GetDirectoryName(here)!, "../../src/Desktop");
        using var publish = Process.Start(
            new ProcessStartInfo("dotnet", ["publish", project, "--use-current-runtime", "--self-contained", "-o", folder, "-v", "q", "-nologo"]))!;
        publish.WaitForExit();
        if (publish.ExitCode != 0) throw new InvalidOperationException("The game can't be published.");
        return Path.Combine(folder, OperatingSystem.IsWindows() ? "Ostravane.exe" : "Ostravane");
    }

    private static (double Window, double Game) Start(string program, string data)
    {
        var clock = Stopwatch.StartNew();
        using var game = Process.Start(new ProcessStartInfo(program, ["--timed", "--data", data]) { RedirectStandardOutput = true })!;
        // Tuple parts are evaluated from left to right, so the first line gives Window and the
        // second Game. Both count from the same clock.
        return (Next(), Next());

        double Next() => game.StandardOutput.ReadLine() is null
            ? throw new InvalidOperationException("The game ended without a picture. It needs a display.")
            : clock.Elapsed.TotalMilliseconds;
    }

    private static double Median(IEnumerable<double> values) => values.Order().ElementAt(Starts / 2);
}
