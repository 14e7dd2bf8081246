using System.Text;

namespace Corvamere.Engine;

/// <summary>
/// Replaces several files in one atomic step. The new files are written next to the old ones, then a journal lists them, and only then they replace the old
/// ones. If this is interrupted before the journal is complete, all files stay old. After that, <see cref="Finish"/> makes all of them new. Each file has a
/// backup with the same content, in case one of them is damaged.
/// </summary>
internal sealed class SaveSwap(ISaveFiles files)
{
    public const string BackupSuffix = ".bak";
    private const string NewSuffix = ".new";
    private const string Journal = "save.journal";
    private const char Separator = '|', End = '\n';

    public void Replace(IReadOnlyCollection<KeyValuePair<string, ReadOnlyMemory<byte>>> changed)
    {
        // If an earlier step was interrupted, its new files must first replace the old ones, before they are overwritten.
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

    /// <summary>Completes a step that was interrupted. This method can itself be interrupted and repeated at any point.</summary>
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

    /// <summary>Deletes files with everything that belongs to them, even those of an interrupted step, which the next start would otherwise complete.</summary>
    public void Delete(IEnumerable<string> names)
    {
        string[] all = [Journal, .. names.SelectMany(static name => (string[])[name + BackupSuffix, name])
            .SelectMany(static name => (string[])[name + NewSuffix, name])];
        foreach (var name in all.Where(files.Exists)) files.Delete(name);
    }
}
