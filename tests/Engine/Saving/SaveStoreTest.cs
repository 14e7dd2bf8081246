/*
 * Drives a SaveStore through puts, ticks and requests, then starts another store on the same files
 * in memory to see what was really written. SaveAndWait saves at once, while EndTick saves only
 * when the interval or a request calls for it, and Flush waits for the work that a tick has begun.
 * TryGet on the same store also finds values that are not saved yet, so checks of the files need a
 * fresh Start.
 */
namespace Corvamere.Engine.Tests;

public sealed class SaveStoreTest
{
    private readonly SaveFixture _saves = new();

    [Fact]
    public void A_missing_file_or_key_gives_nothing_and_a_stored_null_gives_null()
    {
        var store = _saves.Start();
        store.Put("Stars", "_owner", null, typeof(string));

        Assert.False(store.TryGet("Player", "_owner", typeof(string), out _));
        Assert.False(store.TryGet("Stars", "_name", typeof(string), out _));
        Assert.True(store.TryGet("Stars", "_owner", typeof(string), out var owner));
        Assert.Null(owner);
    }

    [Fact]
    public void A_collection_is_written_as_it_is_at_the_save_and_other_keys_of_the_file_stay()
    {
        var store = _saves.Start();
        store.Put("Player", "_level", 4, typeof(int));
        store.SaveAndWait();

        store = _saves.Start();
        List<int> list = [1];
        store.Put("Player", "_list", list, typeof(List<int>));
        // The store must write the list as it is at the save and not as it was at Put, so the 2
        // has to arrive.
        list.Add(2);
        store.SaveAndWait();

        store = _saves.Start();
        Assert.Equal([1, 2], SaveFixture.Get<List<int>>(store, "Player", "_list"));
        // This store never put _level, so it has to carry over what it read from the file.
        Assert.Equal(4, SaveFixture.Get<int>(store, "Player", "_level"));
    }

    [Fact]
    public void A_value_saved_in_haste_is_not_overtaken_by_an_older_one()
    {
        var store = _saves.Start();
        // Uses up the save that the first tick makes anyway, so that the request below is what
        // brings the next one.
        store.EndTick(1);
        store.Put("Player", "_level", 1, typeof(int));
        store.Put("Player", "_level", 2, typeof(int));
        store.Request();
        store.EndTick(1);
        // The ordinary save comes due after the requested one and must not bring back the 1.
        store.EndTick(10);
        store.Flush();
        Assert.Equal(2, SaveFixture.Get<int>(_saves.Start(), "Player", "_level"));
    }

    [Fact]
    public void Large_values_are_saved_as_they_are_each_time()
    {
        var store = _saves.Start();
        // The first two lists take about 210,000 characters of JSON each, as every number has six
        // digits and a comma. The third is tiny.
        int[][] lists = [[.. Enumerable.Range(100_000, 30_000)], [.. Enumerable.Range(200_000, 30_000)], [1]];
        for (var save = 0; save < 3; save++)
        {
            for (var i = 0; i < lists.Length; i++)
            {
                // Changes the array in place, so the store gets the same reference each time and
                // cannot tell by it whether the content changed.
                lists[i][0] = save;
                store.Put("Player", $"_list{i}", lists[i], typeof(int[]));
            }

            store.SaveAndWait();
            Assert.All(lists, (list, i) => Assert.Equal(list, SaveFixture.Get<int[]>(_saves.Start(), "Player", $"_list{i}")));
        }
    }

    [Fact]
    public void A_value_that_cannot_be_written_is_named_and_the_rest_is_saved()
    {
        var store = _saves.Start();
        store.Put("Player", "_action", () => { }, typeof(Action));
        store.Put("Player", "_level", 4, typeof(int));
        // A value that cannot be written is reported but does not make the save fail.
        Assert.True(store.SaveAndWait());

        Assert.Equal(["The value _action cannot be saved in Player.dat"], _saves.Errors);
        Assert.Equal(4, SaveFixture.Get<int>(_saves.Start(), "Player", "_level"));
    }

    [Fact]
    public void Ordinary_saves_follow_the_interval_and_requests_half_a_second()
    {
        var store = _saves.Start();
        var value = 0;

        // The 590 ticks after this one make about 9.8 seconds, just short of the interval, and 12
        // more bring it to about 10.03. The 700 ticks without duration add nothing, so a paused
        // game makes no ordinary saves.
        Assert.True(SavesIn(1, 1 / 60.0), "the first tick saves what was put while starting");
        Assert.False(SavesIn(590, 1 / 60.0));
        Assert.True(SavesIn(12, 1 / 60.0), "ten seconds have passed");
        Assert.False(SavesIn(700, 0), "paused");

        store.Request();
        Assert.True(SavesIn(1, 0), "requested while paused");
        store.Request();
        Assert.False(SavesIn(1, 0), "too soon after the last request");
        // Requests are spaced by the clock and not by the seconds of the ticks, so they also work
        // while the game is paused.
        _saves.Time.Advance(TimeSpan.FromSeconds(0.5));
        Assert.True(SavesIn(1, 0), "the request was kept");

        // Puts a new number, runs the ticks and looks with a second store whether that number
        // reached the files. Flush does not save values that no tick has taken up, or the checks
        // for false would fail.
        bool SavesIn(int ticks, double seconds)
        {
            store.Put("Player", "_value", ++value, typeof(int));
            for (var tick = 0; tick < ticks; tick++)
                store.EndTick(seconds);
            return store.Flush() && SaveFixture.Get<int>(_saves.Start(), "Player", "_value") == value;
        }
    }

    [Fact]
    public void A_failed_save_is_written_with_the_next_one()
    {
        var store = _saves.Start();
        store.Put("Player", "_value", 1, typeof(int));
        // A write takes two operations, so one is not enough to finish even a single file.
        _saves.Files.OperationsLeft = 1;
        Assert.False(store.SaveAndWait());

        _saves.Files.OperationsLeft = int.MaxValue;
        // The value for Player is not put again. The store must remember that it is still unsaved.
        store.Put("Stars", "_value", 2, typeof(int));
        Assert.True(store.SaveAndWait());
        Assert.Equal(1, SaveFixture.Get<int>(_saves.Start(), "Player", "_value"));
    }

    [Fact]
    public void Packed_and_enciphered_files_open_only_with_the_right_words()
    {
        var secret = new SaveSettings { Compressed = true, PassPhrases = ["seven small moons"] };
        var store = _saves.Start(secret);
        store.Put("Player", "_name", new string('x', 5000), typeof(string));
        store.SaveAndWait();
        var file = _saves.Files.Files["Player.dat"];
        // Only a packed file can be this small, since the name alone has 5000 letters.
        Assert.InRange(file.Length, 1, 200);

        // Files that were written with other settings can still be read.
        Assert.Equal(5000, SaveFixture.Get<string>(_saves.Start(secret with { Compressed = false }), "Player", "_name").Length);

        foreach (var other in new[] { new SaveSettings(), secret with { PassPhrases = ["eight small moons"] } })
        {
            var before = _saves.Files.Copy().Files;
            // Naming Player in Files makes the store read it while starting, so the wrong words
            // are noticed before anything can be written over it.
            Assert.Throws<SaveLockedException>(() => _saves.Start(other with { Files = ["Player"] }));
            Assert.Equal(before, _saves.Files.Files);
        }

        Assert.Equal(5000, SaveFixture.Get<string>(_saves.Start(secret), "Player", "_name").Length);
    }

    /// <summary>Each argument is the content of the file with pass phrases at one of the starts.</summary>
    [Theory]
    [InlineData("set", "", "moon")]
    [InlineData("changed", "moon", "star moon")]
    [InlineData("taken back", "moon", " moon")]
    [InlineData("changed twice", "moon", "star moon", "sun star moon")]
    public void All_files_follow_the_pass_phrase_at_once(string what, params string[] starts)
    {
        Assert.NotEmpty(what);
        var settings = new SaveSettings { Files = ["Player", "Stars"] };
        // The first phrase is the one to write with, and the others open files from earlier
        // starts: with "star moon", files written with moon are read and then written with star.
        foreach (var words in starts)
        {
            var store = _saves.Start(settings with { PassPhrases = words.Split(' ') });
            store.Put("Player", "_value", 1, typeof(int));
            // Stars is put at the first start only. Later starts change just Player, yet Stars has
            // to take on the new phrase in the same save.
            if (words == starts[0]) store.Put("Stars", "_value", 2, typeof(int));
            Assert.True(store.SaveAndWait());
        }

        var last = starts[^1].Split(' ')[0];
        Assert.All(_saves.Files.Files.Values, file => Assert.Equal(last.Length > 0, SaveCipher.IsEnciphered(file)));
        // Opens the files with the last phrase alone, so a file left with an older one would be
        // locked.
        Assert.Equal(2, SaveFixture.Get<int>(_saves.Start(settings with { PassPhrases = [last] }), "Stars", "_value"));
        Assert.Empty(_saves.Errors);
    }
}
