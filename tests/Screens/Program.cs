/*
 * Finds the screen classes by reflection, plays the chosen ones in turn and reports through the
 * exit code: 0 for success, 1 when no screen matches, 2 for a display problem, 3 when a screen
 * logged errors.
 */
using Quenvell.Screens;

// Shows one scene in a window, or all scenes one after another so that CI can take pictures.
var screens = typeof(IScreen).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IScreen))).OrderBy(type => type.Name).ToArray();
var options = ScreenOptions.Parse(args);
// Sorting by name gives parallel processes the same order, so shares do not overlap: 2/3 takes
// indexes 1, 4, 7. A name picks the first screen starting with it.
var chosen = options.Name == ScreenOptions.All
    ? [.. screens.Where((_, index) => index % options.Share.Of == options.Share.Number - 1)]
    : screens.Where(type => options.Name.Length > 0 && type.Name.StartsWith(options.Name, StringComparison.OrdinalIgnoreCase)).Take(1).ToArray();
if (chosen.Length == 0)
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

var failed = 0;
foreach (var screen in chosen)
{
    if (await ScreenProgram.Play(screen, options)) continue;
    Console.Error.WriteLine($"{screen.Name} logged errors.");
    failed++;
}

if (options.Name == ScreenOptions.All) Console.WriteLine($"{chosen.Length - failed} screens passed, {failed} failed");
return failed > 0 ? 3 : 0;
