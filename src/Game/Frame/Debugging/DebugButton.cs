namespace Quenvell.UI;

public sealed class DebugButton : WidgetComponent<Button>
{
    [Content] private readonly Label _text = null!;

    private Action? _run;

    public void Show(string text, Action run) => (_text.Text, _run) = (text, run);

    protected override void Created() => Widget.Clicked += () => _run?.Invoke();
}
