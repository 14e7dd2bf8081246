namespace Quenvell.Main;

/// <summary>Reads the game's files on another thread while the player sees the title.</summary>
internal sealed class GamePreparation(
    ContentFiles content, RenderAssets assets, TemplateReader reader, IEnumerable<WorldFile> world, IEnumerable<HudFile> hud, IEnumerable<WindowFile> windows,
    GameOptions options, Lifetime lifetime)
    : IInitializable
{
    private const string Game = "Start/Game.scene.xml", Interface = "Start/UI.scene.xml";

    public void Initialize()
    {
        if (!options.StartsWithTitle) return;
        string[] files =
            [Game, .. world.Select(static file => file.Key), Interface, .. hud.Select(static file => file.Key), .. windows.Select(static file => file.Key)];
        Task.Run(() => Read(files));
    }

    private void Read(string[] files)
    {
        foreach (var file in files)
        {
            if (lifetime.Ended) return;
            try
            {
                reader.Prepare(file);
            }
            catch (ContentException)
            {
                // The error is reported when the file is actually loaded.
            }
        }

        foreach (var file in content.Keys.Where(static key => key.EndsWith(MeshFile.Extension, StringComparison.Ordinal)))
        {
            if (lifetime.Ended) return;
            assets.Mesh(file[..^MeshFile.Extension.Length]);
        }
    }
}
