namespace Quenvell.Screens;

/// <summary>A folder for the data of a single run, so that runs don't share window settings or saves.</summary>
internal sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("screens-").FullName;

    public void Dispose() => Directory.Delete(Path, true);
}
