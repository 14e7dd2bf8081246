namespace Quenvell.UI;

/// <summary>
/// Lets the player answer with keys: Tab, the arrows and WASD select an answer, Enter gives the selected one, and a digit gives the answer with that number at
/// once.
/// </summary>
public sealed class AnswerKeys : SceneComponent
{
    /// <summary>Before this time, a press may still be meant for the last sentence.</summary>
    private const double SecondsToNotice = 0.7;

    [Service] private readonly IHost _host = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly MainButton _main = null!;
    [Service] private readonly GameTime _time = null!;

    private double _readyAt;

    /// <summary>Index of the selected answer, or -1.</summary>
    private int _lit = -1;

    protected override void Enabled()
    {
        _readyAt = _time.Elapsed + SecondsToNotice;
        Light(-1);
    }

    protected override void Disabled() => _main.Answer = null;

    protected override void Updated()
    {
        if (_lit < 0 && _time.Elapsed >= _readyAt && _main.UsesKeyboard) Light(0);
        foreach (ref readonly var input in _host.Events)
        {
            if (input is { Kind: InputEventKind.KeyDown, Again: false } && TryAnswer(input.Key)) return;
        }
    }

    private bool TryAnswer(Key key)
    {
        var answers = Object.Get<ItemList>()!;
        var chosen = key switch
        {
            >= Key.D1 and <= Key.D9 => key - Key.D1,
            _ => KeyPointer.IsConfirming(key) ? _lit : -1,
        };
        if (chosen >= 0 && chosen < answers.Count)
        {
            ((Button)Object.Children[chosen]).Click();
            return true;
        }

        if (key == Key.Tab) Light((_lit + 1) % answers.Count);
        else if (KeyPointer.DirectionOf(key) is { } direction) Light(Math.Clamp(_lit + (int)(direction.X + direction.Y), 0, answers.Count - 1));
        else if (KeyPointer.IsConfirming(key)) Light(0);
        return false;
    }

    private void Light(int answer)
    {
        _lit = answer;
        _main.Answer = answer < 0 ? null : Object.Children[answer] as Button;
        for (var i = 0; i < Object.Children.Count; i++) _styles.Apply(Object.Children[i], i == answer ? "answer.lit" : "answer");
    }
}
