namespace Quenvell.Play;

/// <summary>A condition in a script, such as "wallet Quark &gt;= 10", "shown CloseButton" or "gone CloseButton".</summary>
public sealed class PlayCondition
{
    private readonly string _text;
    private readonly Func<PlayView, bool> _holds;

    private PlayCondition(string text, Func<PlayView, bool> holds) => (_text, _holds) = (text, holds);

    /// <exception cref="FormatException">The words are no condition.</exception>
    public static PlayCondition Parse(ReadOnlySpan<string> words)
    {
        var text = string.Join(' ', words.ToArray());
        return words switch
        {
            ["shown", var name] => new PlayCondition(text, view => view.FindWidget(name) is not null),
            ["gone", var name] => new PlayCondition(text, view => view.FindWidget(name) is null),
            [.. var what, var sign, var number] => new PlayCondition(text, Compare(string.Join(' ', what.ToArray()), sign, number)),
            _ => throw new FormatException($"'{text}' is no condition"),
        };
    }

    public bool Holds(PlayView view) => _holds(view);

    public override string ToString() => _text;

    private static Func<PlayView, bool> Compare(string what, string sign, string number)
    {
        var limit = PlayScript.Number(number);
        Func<double, bool> compare = sign switch
        {
            ">=" => value => value >= limit,
            "<=" => value => value <= limit,
            "=" => value => value == limit,
            _ => throw new FormatException($"'{sign}' is none of >=, <= and ="),
        };
        var read = PlayView.Reader(what);
        return view => compare(view.Number(read));
    }
}
