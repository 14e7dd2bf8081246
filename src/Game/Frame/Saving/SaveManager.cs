namespace Quenvell.Game;

/// <summary>Takes what the managers save to the save files, and back.</summary>
public sealed class SaveManager : ITickStep, IDisposable
{
    private const string PassPhraseFile = "save-pass-phrase.txt";

    private static readonly Dictionary<SaveFileEnum, string> Names = Enum.GetValues<SaveFileEnum>().ToDictionary(static file => file, static file => $"{file}");

    private readonly ISaveFiles _files;
    private readonly SaveStore _store;
    private readonly GameTime _time;
    private double _heldBack;
    private bool _isDeleted;

    public SaveManager(
        SaveManagerConfigurationSO configuration, ISaveFiles files, HostFolders folders, GameTime time, TimeProvider clock, ILogger<SaveStore> logger)
    {
        (_files, _time) = (files, time);
        var settings = new SaveSettings
        {
            IntervalSeconds = configuration.SaveIntervalSeconds,
            Extension = configuration.FileFormat,
            Compressed = configuration.IsCompressed,
            PassPhrases = PassPhrasesOf(folders),
            Types = SavedTypes.Default,
            Files = [.. Enum.GetNames<SaveFileEnum>().Except([nameof(SaveFileEnum.None)])],
        };
        try
        {
            _store = new SaveStore(_files, settings, clock, logger);
        }
        catch (SaveLockedException locked)
        {
            throw new IOException(
                $"{locked.Message} Nothing was changed. Put the words that it was saved with into '{PassPhrasePlace(folders)}', "
                + "below the new ones if you want others, and start again.",
                locked);
        }
    }

    /// <summary>While true nothing is written; what the managers save waits. A deleted game stays so.</summary>
    public bool IsSavingHalted { get; private set; }

    /// <summary>Why nothing can be saved at present, or null. The game keeps trying.</summary>
    public string? Trouble => _store.Trouble;

    /// <summary>Something that was saved could not be read, and no backup had it.</summary>
    public bool HasLost => _store.HasLost;

    TickStage ITickStep.Stage => TickStage.Saving;

    public void SetSavingHalted(bool isHalted) => IsSavingHalted = isHalted || _isDeleted;

    public string GetFileName(SaveFileEnum saveFile) => _store.FileName(Names[saveFile]);

    /// <summary>Keeps a value for the next save. A record or collection is written as it is then.</summary>
    public void PushValueToSave(SaveFileEnum saveFile, string key, object? value, Type type)
    {
        if (saveFile == SaveFileEnum.None) throw new InvalidOperationException($"Save file can't be none. ({key})");
        _store.Put(Names[saveFile], key, value, type);
    }

    /// <summary>Has everything written at the end of this tick.</summary>
    public void RequestWrite() => _store.Request();

    /// <summary>A saved value, or null when there is none.</summary>
    public object? LoadValue(SaveFileEnum saveFile, string key, Type type) =>
        _store.TryGet(Names[saveFile], key, type, out var value) ? value : null;

    /// <summary>Writes everything and returns when it is on the disk; false when it could not be written.</summary>
    public bool SaveNow() => IsSavingHalted || _store.SaveAndWait();

    /// <summary>Deletes the saved game, and saves nothing more until the end: the next start is a new player's.</summary>
    public void DeleteGame()
    {
        IsSavingHalted = _isDeleted = true;
        _store.Delete();
    }

    /// <summary>Returns when what earlier ticks had written is on the disk.</summary>
    internal void Flush() => _store.Flush();

    /// <summary>The save files that there are, as they lie on the disk, all of this moment.</summary>
    public List<(SaveFileEnum File, byte[] Content)> ReadFiles()
    {
        SaveNow();
        return [.. Enum.GetValues<SaveFileEnum>().Where(file => _files.Exists(GetFileName(file))).Select(file => (file, _files.Read(GetFileName(file))))];
    }

    void ITickStep.Run()
    {
        _heldBack += _time.Delta;
        if (IsSavingHalted) return;
        _store.EndTick(_heldBack);
        _heldBack = 0;
    }

    public void Dispose() => SaveNow();

    // The player's own words, a line for each, in a file of the player's that the game only reads. Without it the saves stay readable.
    private static string[] PassPhrasesOf(HostFolders folders)
    {
        var file = PassPhrasePlace(folders);
        return File.Exists(file) ? [.. File.ReadAllLines(file).Select(static words => words.Trim())] : [];
    }

    private static string PassPhrasePlace(HostFolders folders) => Path.Combine(folders.Settings, PassPhraseFile);
}
