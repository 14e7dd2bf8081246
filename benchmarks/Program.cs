/*
 * Runs the benchmarks whose full type name, namespace included, contains any of the arguments, or
 * all of them without arguments.
 */
using Corvamere.Benchmarks;

var known = typeof(IBenchmark).Assembly.GetTypes()
    .Where(type => type is { IsInterface: false, IsAbstract: false } && type.IsAssignableTo(typeof(IBenchmark)))
    .OrderBy(type => type.Name)
    .ToArray();
var asked = known.Where(type => args.Length == 0 || args.Any(word => type.FullName!.Contains(word, StringComparison.OrdinalIgnoreCase))).ToArray();
if (asked.Length == 0)
{
    Console.Error.WriteLine($"Nothing by that name. There are: {string.Join(", ", known.Select(type => type.Name))}.");
    return 1;
}

foreach (var type in asked)
{
    // Each benchmark has its own report, which is printed only after its run ends.
    var report = new Report();
    ((IBenchmark)Activator.CreateInstance(type)!).Run(report);
    report.Print(type.Name);
}

return 0;
