namespace Corvamere.Engine.Tests;

/// <summary>Wherever a save is broken off, also between two files or while a start mends it, all files are old or all are new.</summary>
public sealed class BrokenOffSaveTest
{
    private static readonly string[] Names = ["Player", "Stars", "Structures"];

    [Fact]
    public void All_files_are_old_or_all_are_new()
    {
        var before = new MemoryFiles();
        SaveAll(Open(before), 1);
        SaveAll(Open(before), 2);

        HashSet<int> seen = [];
        var saved = false;
        for (var operations = 0; !saved; operations++)
        {
            var broken = before.Copy();
            var store = Open(broken);
            broken.OperationsLeft = operations;
            saved = SaveAll(store, 3);

            var state = MendedState(broken.Copy());
            seen.Add(state);
            Assert.True(!saved || state == 3, "a save that reports success is there");

            var mended = false;
            for (var more = 0; !mended; more++)
            {
                var brokenAgain = broken.Copy();
                brokenAgain.OperationsLeft = more;
                mended = TryOpen(brokenAgain);
                Assert.Equal(state, MendedState(brokenAgain));
            }
        }

        Assert.Equal([2, 3], seen.Order());
    }

    private static int MendedState(MemoryFiles files)
    {
        files.OperationsLeft = int.MaxValue;
        var store = Open(files);
        var state = Assert.Single(Names.Select(name => SaveFixture.Get<int>(store, name, "_value")).Distinct());

        // The game goes on from there.
        Assert.True(SaveAll(store, 4));
        store = Open(files);
        Assert.All(Names, name => Assert.Equal(4, SaveFixture.Get<int>(store, name, "_value")));
        return state;
    }

    private static bool SaveAll(SaveStore store, int value)
    {
        foreach (var name in Names) store.Put(name, "_value", value, typeof(int));
        return store.SaveAndWait();
    }

    private static bool TryOpen(MemoryFiles files)
    {
        try
        {
            Open(files);
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }

    private static SaveStore Open(MemoryFiles files) => new SaveFixture { Files = files }.Start();
}
