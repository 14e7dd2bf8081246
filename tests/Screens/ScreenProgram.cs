/*
 * Runs one screen inside a game session and reports whether the log stayed free of errors. The
 * session is built by a background task while the host opens its window with that task, and
 * ScreenRun then drives both until the run ends. The screen type is instantiated as the game's
 * only installer.
 */
namespace Quenvell.Screens;

/// <summary>Opens a window with the game, and a screen in the game.</summary>
internal static class ScreenProgram
{
    /// <summary>Returns whether there were no errors.</summary>
    public static async Task<bool> Play(Type screen, ScreenOptions options)
    {
        using var output = new LogOutput(Console.Error, LogLevel.Warning, TimeProvider.System);
        using var logging = LoggerFactory.Create(builder => builder.AddProvider(output));
        // Using variables are disposed in reverse order, so the folder is deleted only after the
        // session and the host are gone.
        using var data = new TemporaryFolder();
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        var window = new WindowOptions
        {
            Title = "Screens",
            ContentFolder = content,
            DataFolder = data.Path,
            Quality = options.Quality,
            Size = options.Size,
            Debug = true,
            OnlySavedPictures = options.Picture is not null && options.Ticks > 0 && !options.Measures,
        };
        var game = new GameOptions
        {
            StartsWithTitle = false,
            ContentFolder = content,
            Debug = true,
            Beginning = NewGameSO.PastLessons,
            ContentAssemblies = [typeof(IScreen).Assembly],
            Installers = [Activator.CreateInstance(screen)!],
        };
        using var host = new WindowHost(window, logging);
        var building = Task.Run(() => new GameSession(host, logging, game));
        host.Open(building);
        using var session = await building;
        new ScreenRun(host, session, options.For(screen)).Play();
        return output.Errors == 0;
    }
}
