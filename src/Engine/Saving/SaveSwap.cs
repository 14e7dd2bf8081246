using System.Text;

namespace Corvamere.Engine;

/// <summary>
/// Replaces several files as one step. The new files are written beside the old ones, a journal of one line names them, and
/// only then they take their places. Broken off before the journal is whole, everything stays old; after that,
/// <see cref="Finish"/> makes everything new. Each file has a twin of the same moment, for the day when one of them is damaged.
/// </summary>
internal sealed class SaveSwap(ISaveFiles files)
{
    public const string BackupSuffix = ".bak";
    private const string NewSuffix = ".new";
    private const string Journal = "save.journal";
    private const char Separator = '|', End = '\n';

    public void Replace(IReadOnlyCollection<KeyValuePair<string, ReadOnlyMemory<byte>>> changed)
    {
        // The new files of an earlier step that could not take their places must not be overwritten before they did.
        Finish();
        string[] names = [.. changed.SelectMany(static file => (string[])[file.Key, file.Key + BackupSuffix])];
        foreach (var (name, content) in changed)
        {
            files.Write(name + NewSuffix, content.Span);
            files.Write(name + BackupSuffix + NewSuffix, content.Span);
        }

        files.Write(Journal, Encoding.UTF8.GetBytes(string.Join(Separator, names) + End));
        Finish();
    }

    /// <summary>Completes a step that was broken off. Can itself be broken off and repeated at any point.</summary>
    public void Finish()
    {
        if (!files.Exists(Journal)) return;
        var line = Encoding.UTF8.GetString(files.Read(Journal));
        if (line.EndsWith(End))
        {
            foreach (var name in line.TrimEnd(End).Split(Separator))
            {
                if (files.Exists(name + NewSuffix)) files.Move(name + NewSuffix, name);
            }
        }

        files.Delete(Journal);
    }

    /// <summary>Takes files away with all that belongs to them, also a step that was broken off, which the next start would finish.</summary>
    public void Delete(IEnumerable<string> names)
    {
        string[] all = [Journal, .. names.SelectMany(static name => (string[])[name + BackupSuffix, name])
            .SelectMany(static name => (string[])[name + NewSuffix, name])];
        foreach (var name in all.Where(files.Exists)) files.Delete(name);
    }
}
