namespace Quenvell.Game;

/// <summary>Gives managers access to the save files.</summary>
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

    /// <summary>Whether saving is halted. Changes are then kept for later. After the game was deleted, this stays true.</summary>
    public bool IsSavingHalted { get; private set; }

    /// <summary>The reason why saving fails at present, or null. The game keeps trying.</summary>
    public string? Trouble => _store.Trouble;

    /// <summary>Whether some saved data could not be read, not even from a backup.</summary>
    public bool HasLost => _store.HasLost;

    TickStage ITickStep.Stage => TickStage.Saving;

    public void SetSavingHalted(bool isHalted) => IsSavingHalted = isHalted || _isDeleted;

    public string GetFileName(SaveFileEnum saveFile) => _store.FileName(Names[saveFile]);

    /// <summary>Stores a value for the next save. Records and collections are written as they are at that time.</summary>
    public void PushValueToSave(SaveFileEnum saveFile, string key, object? value, Type type)
    {
        if (saveFile == SaveFileEnum.None) throw new InvalidOperationException($"Save file can't be none. ({key})");
        _store.Put(Names[saveFile], key, value, type);
    }

    /// <summary>Writes all changes at the end of this tick.</summary>
    public void RequestWrite() => _store.Request();

    /// <summary>Returns a saved value, or null if there is none.</summary>
    public object? LoadValue(SaveFileEnum saveFile, string key, Type type) =>
        _store.TryGet(Names[saveFile], key, type, out var value) ? value : null;

    /// <summary>Writes all changes and waits for the disk. Returns false if that failed. Does nothing while saving is halted.</summary>
    public bool SaveNow() => IsSavingHalted || _store.SaveAndWait();

    /// <summary>Deletes the saved game and stops all saving, so that the next start begins a new game.</summary>
    public void DeleteGame()
    {
        IsSavingHalted = _isDeleted = true;
        _store.Delete();
    }

    /// <summary>Waits until the writes of earlier ticks are on the disk.</summary>
    internal void Flush() => _store.Flush();

    /// <summary>Returns the content of a save file, or null if it doesn't exist.</summary>
    public byte[]? ReadFile(SaveFileEnum saveFile) => _files.Exists(GetFileName(saveFile)) ? _files.Read(GetFileName(saveFile)) : null;

    void ITickStep.Run()
    {
        _heldBack += _time.Delta;
        if (IsSavingHalted) return;
        _store.EndTick(_heldBack);
        _heldBack = 0;
    }

    public void Dispose() => SaveNow();

    // The player can write one pass phrase per line into this file. Without the file the saves are not encrypted.
    private static string[] PassPhrasesOf(HostFolders folders)
    {
        var file = PassPhrasePlace(folders);
        return File.Exists(file) ? [.. File.ReadAllLines(file).Select(static words => words.Trim())] : [];
    }

    private static string PassPhrasePlace(HostFolders folders) => Path.Combine(folders.Settings, PassPhraseFile);
}
