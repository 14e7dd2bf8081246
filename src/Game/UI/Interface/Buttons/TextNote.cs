namespace Quenvell.UI;

/// <summary>
/// A note beside a part of the interface, such as a disabled button. It can have a button that takes the player to the place that it is about.
/// </summary>
public sealed class TextNote : ButtonNote
{
    private const double SecondsToDecide = 5;

    [Content] private readonly Label _text = null!;
    [Content] private readonly Button _goButton = null!;

    [Service] private readonly SignalBus _signalBus = null!;

    private Action? _way;
    private NoteSignal? _news;

    protected override double SecondsToRead => Math.Max(2.5, 0.09 * _text.Text.Length) + (_way is null ? 0 : SecondsToDecide);

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<NoteSignal>(Show, Object.Lifetime);
        _goButton.Clicked += Go;
    }

    protected override void Updated()
    {
        base.Updated();
        if (IsShown || _news is not { } news) return;
        _news = null;
        if (news.Beside.ActiveInTree) Show(news);
    }

    private void Show(NoteSignal signal)
    {
        if (signal.IsNews && IsShown && _way is not null)
        {
            _news = signal;
            return;
        }

        _text.Text = signal.Text;
        _way = signal.Way;
        _goButton.Active = _way is not null;
        ShowBeside(signal.Beside);
    }

    private void Go()
    {
        Hide();
        _signalBus.Fire<CloseAllWindowsSignal>();
        _way?.Invoke();
    }
}
