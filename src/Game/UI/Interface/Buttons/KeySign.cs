namespace Quenvell.UI;

/// <summary>
/// The sign on the button that Space and Enter press. It lies on the lower edge of the button, or of the tile with its icon, where it covers nothing.
/// </summary>
public sealed class KeySign(Templates templates)
{
    private Widget? _sign;

    /// <param name="button">Null if the keys press nothing.</param>
    /// <param name="isChoice">Whether the arrow keys lead to other buttons of the same kind.</param>
    /// <param name="isRow">Whether these buttons lie side by side.</param>
    public void Show(Button? button, bool isChoice, bool isRow)
    {
        if (button is null)
        {
            _sign?.Active = false;
            return;
        }

        var face = button.Find("Tile") ?? button;
        if (_sign is null or { Destroyed: true }) _sign = (Widget)templates.Create("Interface/KeySign.xml", face);
        else if (_sign.Parent != face) face.Add(_sign);
        _sign.Active = true;
        _sign.Find("UpDown")!.Active = isChoice && !isRow;
        _sign.Find("LeftRight")!.Active = isChoice && isRow;
    }
}
