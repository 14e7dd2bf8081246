/*
 * Writes the given files into a new temporary folder and starts an Application on it, with this
 * assembly as the source of content types. Tests then drive time themselves through Play.
 */
namespace Corvamere.Engine.Tests;

/// <summary>A running engine with a content folder that the test fills.</summary>
public sealed class TestApplication : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("content").FullName;

    public TestApplication(Dictionary<string, string> files, params object[] installers)
    {
        foreach (var (key, text) in files)
        {
            var path = Path.Combine(_folder, key);
            // A key may contain folders; creating one that exists does nothing.
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, text);
        }

        Game = new Application(new ApplicationOptions
        {
            ContentFolder = _folder,
            ContentAssemblies = [typeof(TestApplication).Assembly],
            Installers = installers,
            Logging = Log,
        });
        Game.Start();
    }

    public RecordedLog Log { get; } = new();

    public Application Game { get; }

    public SceneObject Root => Game.Get<Scenes>().Root;

    public SceneObject Create(string key, SceneObject? parent = null)
    {
        SceneObject made = null!;
        Game.Run(() => made = Game.Get<Templates>().Create(key, parent ?? Root));
        return made;
    }

    public void Play(int ticks = 1)
    {
        for (var i = 0; i < ticks; i++) Game.Tick();
    }

    public void Dispose()
    {
        // The game goes first so that it no longer uses the folder. The log is checked last, so
        // errors during disposal count and the folder is gone even if the check throws.
        Game.Dispose();
        Directory.Delete(_folder, recursive: true);
        Log.ExpectNoErrors();
    }
}
