/*
 * Breaks saves at one operation after another, using files in memory that stop when their budget
 * of operations is used up. SaveAll puts the same number into every file, so one number read from
 * all of them proves that they belong to the same moment. MendedState then opens the files without
 * a limit, which lets the store repair them, and tells which number survived. A last test records
 * the journal of each step to see that a step covers a whole moment.
 */
namespace Corvamere.Engine.Tests;

/// <summary>Wherever a save is interrupted, even between two files or during a repair, all files are old or all are new.</summary>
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
            // The copy shares its byte arrays with before, but a write puts a new array in place,
            // so before stays at state 2 for every round.
            var broken = before.Copy();
            var store = Open(broken);
            // Set after opening, so that the budget counts the operations of the save alone.
            broken.OperationsLeft = operations;
            saved = SaveAll(store, 3);

            var state = MendedState(broken.Copy());
            seen.Add(state);
            // A save that reports failure may still end in state 3 if it broke off late enough.
            // One that reports success must not end in state 2.
            Assert.True(!saved || state == 3, "a save that reports success is there");

            var mended = false;
            // Breaks the repair as well, after 0, 1, 2 and more operations, until an opening gets
            // through. Wherever it stops, the next opening must reach the same state as an
            // undisturbed repair.
            for (var more = 0; !mended; more++)
            {
                var brokenAgain = broken.Copy();
                brokenAgain.OperationsLeft = more;
                mended = TryOpen(brokenAgain);
                Assert.Equal(state, MendedState(brokenAgain));
            }
        }

        // The completed save already gives 3. The 2 shows that some breaks came early enough to
        // fall back to the old files.
        Assert.Equal([2, 3], seen.Order());
    }

    [Fact]
    public void A_game_that_is_deleted_after_it_stays_deleted()
    {
        var saved = false;
        for (var operations = 0; !saved; operations++)
        {
            var files = new MemoryFiles();
            var store = Open(files);
            SaveAll(store, 1);
            files.OperationsLeft = operations;
            saved = SaveAll(store, 2);
            // Deleting has no limit, so it must also clear away whatever the broken save left
            // behind.
            files.OperationsLeft = int.MaxValue;
            store.Delete();
            Assert.True(store.Flush());
            Assert.Empty(files.Files.Keys);
        }
    }

    /// <summary>The writer may fetch waiting values at any time.</summary>
    [Fact]
    public void A_step_never_takes_only_a_part_of_a_moment()
    {
        var files = new SteppedFiles();
        var store = new SaveStore(files, new SaveSettings { RequestSpacing = TimeSpan.Zero }, TimeProvider.System, new SaveFixture());
        string[] names = [.. Enumerable.Range(0, 20).Select(static number => $"File{number:00}")];
        // Counts journal writes and not rounds, because values of several rounds may go into one
        // step.
        for (var value = 0; files.Steps.Count < 1500; value++)
        {
            foreach (var name in names) store.Put(name, "_value", value, typeof(int));
            store.Request();
            store.EndTick(0);
        }

        Assert.True(store.Flush());
        Assert.All(files.Steps.Skip(1), step => Assert.All(names, name => Assert.Contains(name, step)));
    }

    /// <summary>
    /// Saves 4 into the files it is given, so pass a copy if they are still needed.
    /// </summary>
    private static int MendedState(MemoryFiles files)
    {
        files.OperationsLeft = int.MaxValue;
        var store = Open(files);
        var state = Assert.Single(Names.Select(name => SaveFixture.Get<int>(store, name, "_value")).Distinct());

        // The game can continue from this state.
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

    private static SaveStore Open(MemoryFiles files) => new SaveFixture { Files = files }.Start(new SaveSettings { Files = Names });

    /// <summary>Records which files each step replaces.</summary>
    private sealed class SteppedFiles : ISaveFiles
    {
        private readonly MemoryFiles _files = new();

        public List<string> Steps { get; } = [];

        public bool Exists(string name) => _files.Exists(name);

        public byte[] Read(string name) => _files.Read(name);

        public void Write(string name, ReadOnlySpan<byte> content)
        {
            // The text of the journal names the files of the step, so each write of it is recorded
            // as one step.
            if (name == "save.journal") Steps.Add(System.Text.Encoding.UTF8.GetString(content));
            _files.Write(name, content);
        }

        public void Move(string from, string to) => _files.Move(from, to);

        public void Delete(string name) => _files.Delete(name);
    }
}
