namespace Quenvell.UI;

/// <summary>Asks for a second press before a key spends something. Stays until the player presses again or does something else.</summary>
public sealed class PressAgainNote : ButtonNote
{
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
            else ShowBeside(_shown);
        }

        base.Updated();
    }
}
