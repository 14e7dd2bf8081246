namespace Quenvell.Screens;

/// <summary>Holds what a run writes, so that no run finds the window or the saves of another.</summary>
internal sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("screens-").FullName;

    public void Dispose() => Directory.Delete(Path, true);
}
