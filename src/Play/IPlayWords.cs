namespace Quenvell.Play;

/// <summary>The words that play scripts can use for one feature. Implementations are found by reflection and keep no state.</summary>
public interface IPlayWords
{
    /// <summary>Returns the step for these words, or null if they belong to another feature.</summary>
    IPlayStep? Step(ReadOnlySpan<string> words) => null;

    /// <summary>Returns a function that reads the number with this name, or null if it belongs to another feature.</summary>
    Func<Application, double>? Number(ReadOnlySpan<string> words) => null;
}

internal static class PlayWords
{
    private static readonly IPlayWords[] All =
    [
        .. typeof(IPlayWords).Assembly.GetTypes()
            .Where(static type => type.IsClass && type.IsAssignableTo(typeof(IPlayWords)))
            .Select(static type => (IPlayWords)Activator.CreateInstance(type)!),
    ];

    public static IPlayStep? Step(string[] words) => All.Select(feature => feature.Step(words)).FirstOrDefault(static step => step is not null);

    public static Func<Application, double>? Number(string[] words) =>
        All.Select(feature => feature.Number(words)).FirstOrDefault(static reader => reader is not null);
}
