namespace Quenvell.UI;

/// <summary>
/// Asks for a second press before the player spends much or ends something for good. Stays until the player presses again or does something else.
/// </summary>
public sealed class PressAgainNote : ButtonNote
{
    [Content] private readonly Label _question = null!;

    private MainButton _main = null!;
    private Widget? _shown;

    protected override double SecondsToRead => double.PositiveInfinity;

    public void Init(MainButton main) => _main = main;

    protected override void Updated()
    {
        if (_shown != _main.Asked)
        {
            _shown = _main.Asked;
            if (_shown is null) Hide();
            else Ask(_shown);
        }

        base.Updated();
    }

    private void Ask(Widget button)
    {
        _question.Text = button.Get<PressedByKeys>()?.Question ?? PressedByKeys.UsualQuestion;
        ShowBeside(button);
    }
}
