namespace Corvamere.Engine;

/// <summary>Keeps a second program from playing on with the same progress, since each would undo what the other saves.</summary>
internal sealed class FolderClaim : IDisposable
{
    private readonly FileStream _file;

    /// <exception cref="IOException">Somebody else has it.</exception>
    public FolderClaim(string folder)
    {
        try
        {
            // The system takes the claim back however the program ends.
            _file = new FileStream(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception) when (HeldFile.IsReason(exception))
        {
            throw new IOException($"It runs already with the progress in '{folder}'.", exception);
        }
    }

    public void Dispose() => _file.Dispose();
}
