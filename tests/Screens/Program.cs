using Quenvell.Screens;

// Shows one scene in a window, for people to look at and for CI to take pictures of.
var screens = typeof(IScreen).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IScreen))).OrderBy(type => type.Name).ToArray();
var options = ScreenOptions.Parse(args);
var chosen = screens.FirstOrDefault(type => type.Name.StartsWith(options.Name, StringComparison.OrdinalIgnoreCase));
if (options.Name.Length == 0 || chosen is null)
{
    Console.WriteLine(ScreenOptions.Usage);
    Console.WriteLine("Names: " + string.Join(", ", screens.Select(type => type.Name)));
    return 1;
}

if (DisplayCheck.FindProblem() is { } problem)
{
    Console.Error.WriteLine(problem);
    return 2;
}

using var output = new LogOutput(Console.Error, LogLevel.Warning, TimeProvider.System);
using var logging = LoggerFactory.Create(builder => builder.AddProvider(output));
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
};
var game = new GameOptions
{
    StartsWithTitle = false,
    ContentFolder = content,
    Debug = true,
    ContentAssemblies = [typeof(IScreen).Assembly],
    Installers = [Activator.CreateInstance(chosen)!],
};
using var host = new WindowHost(window, logging);
var building = Task.Run(() => new GameSession(host, logging, game));
host.Open(building);
using var session = await building;
new ScreenRun(host, session, options).Play();
return output.Errors > 0 ? 3 : 0;
