namespace Quenvell.Play;

/// <summary>What play scripts can say of one feature. Found by its type; it keeps nothing.</summary>
public interface IPlayWords
{
    /// <summary>The step that the words ask for, or null if they mean nothing here.</summary>
    IPlayStep? Step(ReadOnlySpan<string> words) => null;

    /// <summary>How to read the number that the words name, or null.</summary>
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
