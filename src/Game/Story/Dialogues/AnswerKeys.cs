namespace Quenvell.UI;

/// <summary>
/// Lets the player answer with keys: the arrows select an answer, Enter selects the first one or gives the selected one, and a digit gives the answer with
/// that number at once.
/// </summary>
public sealed class AnswerKeys : SceneComponent
{
    private IHost _host = null!;
    private Styles _styles = null!;

    /// <summary>Index of the selected answer, or -1. No answer is selected at first, since the key that ended the last sentence may still be pressed.</summary>
    private int _lit = -1;

    public void Init(IHost host, Styles styles) => (_host, _styles) = (host, styles);

    protected override void Enabled() => Light(-1);

    protected override void Updated()
    {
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

        if (key is Key.Right or Key.Down or Key.D or Key.PadRight or Key.PadDown) Light(Math.Min(_lit + 1, answers.Count - 1));
        else if (key is Key.Left or Key.Up or Key.A or Key.PadLeft or Key.PadUp) Light(Math.Max(_lit - 1, 0));
        else if (KeyPointer.IsConfirming(key)) Light(0);
        return false;
    }

    private void Light(int answer)
    {
        _lit = answer;
        for (var i = 0; i < Object.Children.Count; i++) _styles.Apply(Object.Children[i], i == answer ? "answer.lit" : "answer");
    }
}
