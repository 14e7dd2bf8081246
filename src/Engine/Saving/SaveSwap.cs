using System.Text;

namespace Corvamere.Engine;

/// <summary>
/// Replaces several files as one step. The new files are written beside the old ones, a journal of one line names them, and
/// only then they change places. Broken off before the journal is whole, everything stays old; after that, <see cref="Finish"/>
/// makes everything new.
/// </summary>
internal sealed class SaveSwap(ISaveFiles files)
{
    public const string BackupSuffix = ".bak";
    private const string NewSuffix = ".new";
    private const string Journal = "save.journal";
    private const char Separator = '|', End = '\n';

    public void Replace(IReadOnlyCollection<KeyValuePair<string, byte[]>> changed)
    {
        // The new files of an earlier step that could not change places must not be overwritten before they did.
        Finish();
        foreach (var (name, content) in changed) files.Write(name + NewSuffix, content);
        files.Write(Journal, Encoding.UTF8.GetBytes(string.Join(Separator, changed.Select(file => file.Key)) + End));
        Finish();
    }

    /// <summary>Completes a step that was broken off. Can itself be broken off and repeated at any point.</summary>
    public void Finish()
    {
        if (!files.Exists(Journal)) return;
        var line = Encoding.UTF8.GetString(files.Read(Journal));
        if (line.EndsWith(End))
        {
            foreach (var name in line.TrimEnd(End).Split(Separator)) PutInPlace(name);
        }

        files.Delete(Journal);
    }

    private void PutInPlace(string name)
    {
        if (!files.Exists(name + NewSuffix)) return;
        if (files.Exists(name)) files.Move(name, name + BackupSuffix);
        files.Move(name + NewSuffix, name);
    }
}
