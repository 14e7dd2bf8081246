/*
 * Saves a small game into a temporary folder, harms the files there and starts a new store to see
 * what is restored, reported or dropped. Start, Save and Read are the common path: each Start
 * opens the folder afresh, Save gives both files the same number, and Read fetches the pair. The
 * stores of a test share _log, so its errors add up over restarts. xUnit creates an instance for
 * each case, so each has its own folder, which Dispose removes.
 */
using System.ComponentModel.DataAnnotations;
using System.Text;

namespace Corvamere.Engine.Tests;

/// <summary>Damages the files of a saved game on a real disk. Every file must be restored, or be reported and left alone.</summary>
public sealed class DamagedSaveTest : IDisposable
{
    private static readonly SaveSettings Settings = new() { Files = ["Player", "Stars"] };

    private readonly string _folder = Directory.CreateTempSubdirectory("saves-").FullName;
    private readonly SaveFixture _log = new();

    /// <summary>
    /// The harm is done after the save of day 70, so the replacements look for "70" and "Monday" in
    /// Player.dat. Changing 70 to 71 leaves valid JSON with a plausible value, so parsing alone
    /// cannot reveal it. The case without a checksum renames that key as well, so the bad number
    /// has to be noticed by itself.
    /// </summary>
    public static TheoryData<string, Action<string>> Damages() => new()
    {
        { "cut off", static folder => Change(folder, static text => text[..(text.Length / 2)]) },
        { "empty", static folder => Change(folder, static _ => "") },
        { "another text", static folder => Change(folder, static _ => "[]") },
        { "one digit", static folder => Change(folder, static text => text.Replace("70", "71")) },
        { "one name", static folder => Change(folder, static text => text.Replace("Monday", "Sunday")) },
        { "no number", static folder => Change(folder, static text => text.Replace("70", "\"7o\"")) },
        { "no number, and no checksum", static folder => Change(folder, static text => text.Replace("checksum", "chocksum").Replace("70", "\"NaN\"")) },
        { "an editor's mark", static folder => Change(folder, static text => "\uFEFF" + text) },
        { "another file", static folder => File.Copy(Path.Combine(folder, "Stars.dat"), Path.Combine(folder, "Player.dat"), overwrite: true) },
        { "gone", static folder => File.Delete(Path.Combine(folder, "Player.dat")) },
        { "a folder", static folder => Replace(folder, "Player.dat") },
        { "a backup that is a folder", static folder => Replace(folder, "Player.dat.bak") },
        { "a new file that is a folder", static folder => Replace(folder, "Player.dat.new") },
        { "a journal that is a folder", static folder => Replace(folder, "save.journal") },
    };

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [MemberData(nameof(Damages), DisableDiscoveryEnumeration = true)]
    public void No_damage_to_a_single_file_loses_saved_values(string damage, Action<string> harm)
    {
        var store = Start();
        for (var day = 68; day <= 70; day++) Save(store, day);
        harm(_folder);

        store = Start();
        // The backup must hold the last save and not the one before, or this would give 69 for
        // Player.
        Assert.Equal((70, 70), Read(store));
        // Saving has to work again too, even where a folder now stands in the place of a file.
        Save(store, 72);
        Assert.Equal((72, 72), Read(Start()));
        // One damage may be reported once, or not at all if nothing was lost by it.
        Assert.True(_log.Errors.Count <= 1, $"{damage}: {string.Join('\n', _log.Errors)}");
    }

    [Fact]
    public void Without_a_backup_only_the_invalid_parts_of_a_value_are_lost()
    {
        // Mixes valid and invalid parts in each value. There is no backup to fall back on, so
        // every part has to be judged on its own.
        const string text =
            """
            {
              "_days": {"Monday":"x","Tuesday":5,"Friday":"NaN"},
              "_bodies": [{"Name":"Sun","Size":"big"},{"Name":"Moon","Size":2}],
              "_moons": [{"Name":"Io","Size":1}, null],
              "_wares": [{"Day":"x"},{},{"Day":2}],
              "_tiles": [{"Key":{"X":0,"Y":1},"Value":[4]},{"Key":{"X":"x","Y":1},"Value":[5]},{"Key":{"X":2,"Y":1},"Value":7},{"Key":{"X":3,"Y":1}},{"Value":[6]}]
            }
            """;
        // Rounds 0 and 1 start from damaged text, which differs by one trailing space. Round 1
        // saves what could be read, so round 2 starts from a sound file and reports no loss.
        for (var time = 0; time < 3; time++)
        {
            if (time < 2) File.WriteAllText(Path.Combine(_folder, "Player.dat"), text + new string(' ', time));
            var store = Start();
            Assert.Equal(new() { [DayOfWeek.Tuesday] = 5 }, SaveFixture.Get<Dictionary<DayOfWeek, double>>(store, "Player", "_days"));
            // An unreadable member falls back to its default and keeps its record: Sun stays with
            // size 0. A null in the list is dropped.
            Assert.Equal([new("Sun", 0), new("Moon", 2)], SaveFixture.Get<List<Body>>(store, "Player", "_bodies"));
            Assert.Equal([new("Io", 1)], SaveFixture.Get<List<Body>>(store, "Player", "_moons"));
            // The empty record is dropped as well, since its Day would be Sunday, outside the
            // range that Ware allows.
            Assert.Equal([DayOfWeek.Tuesday], SaveFixture.Get<List<Ware>>(store, "Player", "_wares").Select(static ware => ware.Day));
            // A pair needs a readable key and a readable value. The other four each lack one of
            // them.
            Assert.Equal([new(new(0, 1), [4])], SaveFixture.Get<Dictionary<Vector2Int, int[]>>(store, "Player", "_tiles"));
            Assert.Equal(time < 2, store.HasLost);
            if (time == 1) Assert.True(store.SaveAndWait());
        }

        // Each of the two damaged texts was set aside, even in round 0, which never saved.
        Assert.Equal(2, Directory.GetFiles(_folder, "*.unread*").Length);
    }

    [Fact]
    public void A_letter_that_is_none_costs_no_more_than_its_own_value()
    {
        var text = Encoding.UTF8.GetBytes("""{"_days":{"Monday":1,"Friday":5},"_bodies":[{"Name":"Sun","Size":3},{"Name":"Moon","Size":2}]}""");
        // Overwrites the r of Friday and the first o of Moon. 0xEE begins a UTF-8 sequence of
        // three bytes, but an ASCII letter follows, so neither name can be decoded.
        text[text.AsSpan().IndexOf("riday"u8)] = text[text.AsSpan().IndexOf("oon"u8)] = 0xEE;
        foreach (var copy in (string[])["Player.dat", "Player.dat.bak"]) File.WriteAllBytes(Path.Combine(_folder, copy), text);
        var store = Start();
        Assert.Equal(new() { [DayOfWeek.Monday] = 1 }, SaveFixture.Get<Dictionary<DayOfWeek, double>>(store, "Player", "_days"));
        // Moon loses its name but keeps its size.
        Assert.Equal([3, 2], SaveFixture.Get<List<Body>>(store, "Player", "_bodies").Select(static body => body.Size));
        Assert.True(store.SaveAndWait());
        Assert.Equal(2, SaveFixture.Get<List<Body>>(Start(), "Player", "_bodies").Count);
        Assert.Equal(2, _log.Errors.Count);
    }

    [Fact]
    public void A_file_that_is_gone_with_its_backup_is_told_once()
    {
        Save(Start(), 1);
        Assert.False(Start().HasLost);
        foreach (var copy in (string[])["Player.dat", "Player.dat.bak"]) File.Delete(Path.Combine(_folder, copy));
        var store = Start();
        Assert.True(store.HasLost);
        // Player is not put again. The save alone settles the loss, so that the next start no
        // longer reports it.
        store.Put("Stars", "_value", 2, typeof(int));
        Assert.True(store.SaveAndWait());
        Assert.False(Start().HasLost);
    }

    [Fact]
    public void A_backup_that_is_missing_comes_back_though_nothing_changed()
    {
        Save(Start(), 1);
        File.Delete(Path.Combine(_folder, "Stars.dat.bak"));
        Assert.True(Start().SaveAndWait());
        // Empties the main file, so the 1 for Stars can only come from the backup that the save
        // restored.
        File.WriteAllText(Path.Combine(_folder, "Stars.dat"), "");
        Assert.Equal((1, 1), Read(Start()));
    }

    [Fact]
    public void A_folder_that_vanishes_while_playing_comes_back_whole()
    {
        Save(Start(), 1);
        var store = Start();
        Directory.Delete(_folder, recursive: true);
        // Only Stars changes, but Player is gone from the disk too, so the store must write it
        // again from what it holds in memory.
        store.Put("Stars", "_value", 2, typeof(int));
        Assert.True(store.SaveAndWait());
        Assert.Equal((1, 2), Read(Start()));
    }

    [Fact]
    public void Deleted_files_do_not_return_with_the_next_save()
    {
        Save(Start(), 1);
        var store = Start();
        store.Delete();
        // Gives the next save something to write, which must not bring back Stars, loaded before
        // the deletion.
        store.Put("Player", "_other", 3, typeof(int));
        Assert.True(store.SaveAndWait());
        Assert.False(File.Exists(Path.Combine(_folder, "Stars.dat")));
    }

    [Fact]
    public void A_link_is_replaced_and_what_it_leads_to_stays()
    {
        var letter = Path.Combine(_folder, "letter");
        File.WriteAllText(letter, "dear");
        // These are names that the store may write to while saving. Writing through a link would
        // overwrite the letter, so the link itself has to be replaced.
        foreach (var name in (string[])["Player.dat.new", "Player.dat.bak.new", "Player.dat.bak", "save.journal"])
            File.CreateSymbolicLink(Path.Combine(_folder, name), letter);
        var store = Start();
        Save(store, 3);
        Assert.Equal("dear", File.ReadAllText(letter));
        Assert.Equal((3, 3), Read(Start()));
    }

    [Fact]
    public async Task A_file_that_another_program_holds_is_waited_for()
    {
        Save(Start(), 4);
        var holder = new FileStream(Path.Combine(_folder, "Player.dat"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        var opening = Task.Run(Start);
        // Gives the opening up to 200 milliseconds to meet the locked file, and goes on at once if
        // it finishes early.
        SpinWait.SpinUntil(() => opening.IsCompleted, 200);
        await holder.DisposeAsync();
        Assert.Equal((4, 4), Read(await opening));
        // A locked file must not be taken for a damaged one.
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void The_store_reports_trouble_until_saving_works_again()
    {
        var place = Path.Combine(_folder, "saves");
        var store = new SaveStore(new SaveFolder(place), Settings, _log.Time, _log);
        // A file with the folder's name keeps the folder from being created, so the save fails.
        File.WriteAllText(place, "a file in the folder's place");
        store.Put("Player", "_value", 5, typeof(int));
        Assert.False(store.SaveAndWait());
        Assert.NotNull(store.Trouble);

        File.Delete(place);
        // Ten seconds of play bring the next ordinary save. Nothing is put again, so it has to
        // write the value that failed before.
        store.EndTick(10);
        Assert.True(store.Flush());
        Assert.Null(store.Trouble);
    }

    private SaveStore Start() => new(new SaveFolder(_folder), Settings, _log.Time, _log);

    private static void Save(SaveStore store, int value)
    {
        // Player holds a dictionary so that its text has both a name and a number to damage.
        store.Put("Player", "_value", new Dictionary<DayOfWeek, int> { [DayOfWeek.Monday] = value }, typeof(Dictionary<DayOfWeek, int>));
        store.Put("Stars", "_value", value, typeof(int));
        Assert.True(store.SaveAndWait());
    }

    /// <summary>
    /// A missing value for Player reads as 0, while one for Stars throws.
    /// </summary>
    private static (int Player, int Stars) Read(SaveStore store) => (
        store.TryGet("Player", "_value", typeof(Dictionary<DayOfWeek, int>), out var days) ? ((Dictionary<DayOfWeek, int>)days!)[DayOfWeek.Monday] : 0,
        SaveFixture.Get<int>(store, "Stars", "_value"));

    private static void Change(string folder, Func<string, string> change)
    {
        var file = Path.Combine(folder, "Player.dat");
        File.WriteAllText(file, change(File.ReadAllText(file)), new UTF8Encoding(encoderShouldEmitUTF8Identifier: false));
    }

    private static void Replace(string folder, string name)
    {
        File.Delete(Path.Combine(folder, name));
        // The inner folder keeps the outer one from being empty, so a plain delete of it fails.
        Directory.CreateDirectory(Path.Combine(folder, name, "inside"));
    }

    private sealed record Body(string Name = "", int Size = 0);

    private sealed class Ware
    {
        [Range((int)DayOfWeek.Monday, (int)DayOfWeek.Friday)]
        public DayOfWeek Day { get; set; }
    }
}
