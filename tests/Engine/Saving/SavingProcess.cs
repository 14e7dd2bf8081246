using System.Diagnostics;
using System.Runtime.CompilerServices;
using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Engine.Tests;

/// <summary>This test program as a second process, which only saves into many folders at once until it is killed.</summary>
internal static class SavingProcess
{
    private const string FolderVariable = "SAVE_UNTIL_KILLED";

    public static readonly string[] Files = ["Player", "Stars", "Structures"];

    public static SaveStore Open(string folder) =>
        new(new SaveFolder(folder), new SaveSettings { RequestSpacing = TimeSpan.Zero }, TimeProvider.System, NullLogger<SaveStore>.Instance);

    /// <summary>Returns when every folder has been saved at least once.</summary>
    public static Process Start(string folder, int stores)
    {
        var program = Path.ChangeExtension(typeof(SavingProcess).Assembly.Location, OperatingSystem.IsWindows() ? ".exe" : null);
        var process = Process.Start(new ProcessStartInfo(program, stores.ToString())
        {
            // The debugger pipes of the runtime would remain after the process is killed.
            Environment = { [FolderVariable] = folder, ["DOTNET_EnableDiagnostics"] = "0" },
            RedirectStandardOutput = true,
        })!;
        process.StandardOutput.ReadLine();
        return process;
    }

    // Runs before the entry point of the program. Other threads can't enter this assembly yet, so the stores bring their own writers.
    [ModuleInitializer]
    internal static void SaveUntilKilled()
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } folder) return;
        var count = int.Parse(Environment.GetCommandLineArgs()[1]);
        ThreadPool.SetMinThreads(2 * count, 1);
        SaveStore[] stores = [.. Enumerable.Range(0, count).Select(store => Open(Path.Combine(folder, store.ToString())))];
        for (var value = 1; ; value++)
        {
            foreach (var store in stores)
            {
                foreach (var file in Files) store.Put(file, "_value", value, typeof(int));
                store.Request();
                store.EndTick(0);
            }

            if (value == 1 && stores.All(store => store.Flush())) Console.WriteLine("saving");
        }
    }
}
