using Corvamere.Engine;
using Microsoft.Extensions.Logging;
using Ostravane;
using Quenvell.Data;
using Quenvell.Game;

Trouble.UseTerminal();
if (args.Contains("--help"))
{
    Console.WriteLine(CommandLine.Usage);
    return ExitCodes.Fine;
}

CommandLine command;
try
{
    command = CommandLine.Parse(args);
}
catch (FormatException exception)
{
    Console.Error.WriteLine($"{exception.Message}\n{CommandLine.Usage}");
    return ExitCodes.WrongUse;
}

if (!command.Headless && DisplayCheck.FindProblem() is { } problem)
{
    Trouble.Tell(problem, canOpenWindow: false);
    return ExitCodes.NoDisplay;
}

using var output = new LogOutput(Console.Error, command.Debug ? LogLevel.Debug : LogLevel.Warning, TimeProvider.System);
// Never disposed, since the fault that ends the game is logged last.
var logging = LoggerFactory.Create(builder => builder.SetMinimumLevel(LogLevel.Debug).AddProvider(output));
var options = new GameOptions
{
    Debug = command.Debug,
    ContentFolder = ContentPlace.Find(command.Debug),
    Beginning = command.IsPastLessons ? NewGameSO.PastLessons : new NewGameSO(),
};
AppDomain.CurrentDomain.UnhandledException += (_, fault) =>
{
    var exception = fault.ExceptionObject as Exception;
    logging.CreateLogger("Ostravane").LogCritical(exception, "The game has to stop.");
    Tell($"The game has to stop: {exception?.Message}", canOpenWindow: false);
};
try
{
    using var host = OpenHost(command, options, logging);
    if (!command.Headless) logging.AddProvider(LogFile.Begin(host.Folders.Saves));
#if DEBUG
    if (command.Script is not null) return ScriptedRun.Play(command, host, logging, options, output);
#endif
    var building = Task.Run(() => new GameSession(host, logging, options));
    host.Open(building);
    using var session = await building;
    session.Run();
}
catch (Exception exception) when (FileFault.Find(exception) is { } fault)
{
    Tell($"The game can't run: {fault}", canOpenWindow: true);
    return ExitCodes.FileFault;
}

return output.Errors == 0 ? ExitCodes.Fine : ExitCodes.Errors;

void Tell(string problem, bool canOpenWindow)
{
    if (command.Headless || command.Script is not null) Console.Error.WriteLine(problem);
    else Trouble.Tell(problem, canOpenWindow);
}

static IHost OpenHost(CommandLine command, GameOptions options, ILoggerFactory logging) => command.Headless
    ? new HeadlessHost(logging, command.DataFolder) { TicksEachPicture = GameTime.TicksPerSecond }
    : new WindowHost(
        new WindowOptions
        {
            Title = "Ostravane",
            Icon = typeof(CommandLine).Assembly.GetManifestResourceStream("icon"),
            ContentFolder = options.ContentFolder,
            DataFolder = command.DataFolder,
            Quality = command.Quality,
            OnlySavedPictures = command.PictureFolder is not null,
            Debug = command.Debug,
            Shown = command.IsTimed ? TellPicture : null,
            WhenImpossible = EndWithoutWindow,
        },
        logging);

static void EndWithoutWindow(string problem)
{
    Trouble.Tell(problem, canOpenWindow: false);
    Environment.Exit(ExitCodes.NoDisplay);
}

static void TellPicture(string picture)
{
    Console.WriteLine(picture);
    if (picture == WindowOptions.GamePicture) Environment.Exit(ExitCodes.Fine);
}
