/*
 * Kills real saving processes after 20 to 27 milliseconds and checks that the files in each folder
 * they leave behind still agree on one value. The runs go in parallel, so the shared counter is
 * raised with Interlocked.
 */
namespace Corvamere.Engine.Tests;

public sealed class KilledSaveTest
{
    private const int Kills = 8, StoresEach = 40;

    [Fact]
    public void Saves_killed_midway_leave_files_of_one_moment()
    {
        var root = Directory.CreateTempSubdirectory("saves").FullName;
        var midway = 0;
        Parallel.For(0, Kills, kill =>
        {
            var folder = Path.Combine(root, kill.ToString());
            using (var process = SavingProcess.Start(folder, StoresEach))
            {
                process.WaitForExit(20 + kill);
                process.Kill();
                process.WaitForExit();
            }

            foreach (var saves in Directory.GetDirectories(folder))
            {
                if (Directory.GetFiles(saves, "*.new").Length > 0) Interlocked.Increment(ref midway);
                var store = SavingProcess.Open(saves);
                Assert.Single(SavingProcess.Files.Select(file => SaveFixture.Get<int>(store, file, "_value")).Distinct());
            }
        });
        // Without leftover .new files no kill hit a save midway, and the check above would prove
        // little.
        Assert.NotEqual(0, midway);
        Directory.Delete(root, recursive: true);
    }
}
