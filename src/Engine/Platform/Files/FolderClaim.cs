namespace Corvamere.Engine;

/// <summary>Keeps a second program from using the same saves, since each would overwrite what the other has saved.</summary>
internal sealed class FolderClaim : IDisposable
{
    private readonly FileStream _file;

    /// <exception cref="IOException">Another program uses the folder.</exception>
    public FolderClaim(string folder)
    {
        try
        {
            // The system releases the file however the program ends.
            _file = new FileStream(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception) when (HeldFile.IsReason(exception))
        {
            throw new IOException($"It runs already with the progress in '{folder}'.", exception);
        }
    }

    public void Dispose() => _file.Dispose();
}
