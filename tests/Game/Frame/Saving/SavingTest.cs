/*
 * Runs a game with an extra manager, Diary, whose fields go to the Mailbox file, and checks when
 * they reach the disk, how they return after a restart and what the player is told when that
 * fails. Diary loads its fields in Initialize and saves them in Write, which Dispose may call a
 * last time. The tests write pages inside Do, and then tick, play, pause or restart the game to
 * get them to the disk.
 */
namespace Quenvell.Tests;

public sealed class SavingTest : IDisposable
{
    private readonly PlayedGame _game = new(new TestBindings(bind => bind.Single<Diary>()));

    private string SavedFile => Path.Combine(_game.Host.Folders.Saves, _game.Get<SaveManager>().GetFileName(SaveFileEnum.Mailbox));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Saved_fields_of_a_manager_are_there_after_a_restart()
    {
        _game.Do(() => _game.Get<Diary>().Write("first", isUrgent: false));
        _game.Restart();
        Assert.Equal(["first"], _game.Get<Diary>().Pages);
        // Write had set the title to null; after loading, the initial value stands instead of the
        // null.
        Assert.Equal("unnamed", _game.Get<Diary>().Title);

        // A manager can still save while it is disposed.
        _game.Get<Diary>().LastWords = "farewell";
        _game.Restart();
        Assert.Equal(["first", "farewell"], _game.Get<Diary>().Pages);
    }

    [Fact]
    public void Urgent_pages_are_on_the_disk_after_the_tick_and_all_pages_at_a_pause()
    {
        _game.Play(1); // Other managers save at the start, which delays the next request a little.
        _game.Do(() => _game.Get<Diary>().Write("urgent", isUrgent: true));
        // Even an urgent request waits for the next tick, so nothing is written yet.
        Assert.DoesNotContain("urgent", SavedText());
        _game.Tick();
        // The write may end after the tick returns, so the test waits for it.
        Eventually.True(() => SavedText().Contains("urgent", StringComparison.Ordinal));

        _game.Do(() => _game.Get<Diary>().Write("later", isUrgent: false));
        _game.Host.Pause();
        // There is no waiting here: the write must be complete when Pause returns.
        Assert.Contains("later", SavedText());
    }

    [Fact]
    public void Nothing_is_written_while_saving_is_halted()
    {
        _game.Get<SaveManager>().SetSavingHalted(true);
        _game.Do(() => _game.Get<Diary>().Write("lost", isUrgent: true));
        // WriteAndWait plays equally long to get a page saved that is not urgent, so an urgent one
        // would surely be written by now.
        _game.Play(11);
        _game.Restart();
        Assert.Empty(_game.Get<Diary>().Pages);
    }

    [Fact]
    public void The_player_is_told_while_nothing_can_be_saved()
    {
        if (OperatingSystem.IsWindows()) return; // On Windows, the folder of a running game can't be deleted.
        var folder = _game.Host.Folders.Saves;
        var scenes = _game.Get<Scenes>();
        _game.Get<SaveManager>().Flush(); // A write that is still running would create the folder again.
        Directory.Delete(folder, recursive: true);
        // A file where the folder should be makes it impossible to create the folder again.
        File.WriteAllText(folder, "in the way");
        WriteAndWait("first", isTold: true);

        File.Delete(folder);
        WriteAndWait("second", isTold: false);
        Assert.Contains("second", SavedText());
        // Checked last, since another try could still have been waiting to fail until the file was deleted.
        Assert.All(_game.Log.TakeErrors(), static error => Assert.StartsWith("Saving failed", error));

        void WriteAndWait(string page, bool isTold)
        {
            _game.Do(() => _game.Get<Diary>().Write(page, isUrgent: false));
            _game.Play(11);
            // Once the write has ended, the game plays on so that the notice can appear or go.
            _game.Get<SaveManager>().Flush();
            _game.Play(1);
            Assert.Equal(isTold, scenes.IsLoaded(SaveTroubleNotice.Scene));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_player_is_told_at_the_start_when_no_backup_has_what_was_damaged(bool isLost)
    {
        // The path is taken before the restart, because SavedFile asks the running game for its
        // SaveManager.
        var file = SavedFile;
        _game.Do(() => _game.Get<Diary>().Write("first", isUrgent: false));
        _game.Restart(meanwhile: () =>
        {
            File.WriteAllText(file, "{");
            if (isLost) File.Delete(file + ".bak");
        });
        Assert.Equal(isLost ? [] : ["first"], _game.Get<Diary>().Pages);
        // The damaged file accounts for one error, and the missing backup for a second.
        Assert.Equal(isLost ? 2 : 1, _game.Log.TakeErrors().Count);
        _game.Play(1);
        Assert.Equal(isLost, _game.Get<Scenes>().IsLoaded(SaveTroubleNotice.Scene));
        _game.Play(30);
        Assert.False(_game.Get<Scenes>().IsLoaded(SaveTroubleNotice.Scene));
    }

    private string SavedText() => File.Exists(SavedFile) ? File.ReadAllText(SavedFile) : "";

    private abstract class Book(SaveManager saveManager) : SavableObject(saveManager, SaveFileEnum.Mailbox, SaveKeysEnum.MailboxManager)
    {
        /// <summary>
        /// A private field of a base class must be saved too, although reflection on Diary alone
        /// would not return it.
        /// </summary>
        [SaveField] private readonly List<string> _pages = [];

        public List<string> Pages => _pages;
    }

    private sealed class Diary(SaveManager saveManager) : Book(saveManager), IInitializable, IDisposable
    {
        [SaveField] private string? _title = "unnamed";

        public string? LastWords { get; set; }

        public string? Title => _title;

        public void Initialize() => LoadFields();

        public void Write(string page, bool isUrgent)
        {
            Pages.Add(page);
            _title = null;
            SaveFields(isUrgent);
        }

        public void Dispose()
        {
            // LastWords is not a saved field, so it is null after a restart and the next disposal
            // adds no page.
            if (LastWords is not null) Write(LastWords, isUrgent: false);
        }
    }
}
