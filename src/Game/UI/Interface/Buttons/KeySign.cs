namespace Quenvell.UI;

/// <summary>The sign on the button that Space and Enter press.</summary>
public sealed class KeySign(Templates templates)
{
    /// <summary>Narrower buttons have the sign at their lower edge, because others may stand beside them.</summary>
    private const float Narrow = 130;

    private SceneObject? _sign;

    /// <param name="button">Null if the keys press nothing.</param>
    /// <param name="isKeyShown">Whether to show the key, and not only that another press is needed.</param>
    /// <param name="isAgain">Whether the button needs another press.</param>
    public void Show(Widget? button, bool isKeyShown, bool isAgain)
    {
        if (button is null or { Destroyed: true } || !(isKeyShown || isAgain))
        {
            _sign?.Active = false;
            return;
        }

        if (_sign is null or { Destroyed: true }) _sign = templates.Create("Interface/KeySign.xml", button);
        else if (_sign.Parent != button) button.Add(_sign);
        _sign.Active = true;
        var key = (Widget)_sign.Find("Key")!;
        key.Active = !isAgain;
        (key.Anchor, key.Offset) = button.Area.Size.X < Narrow ? (Anchor.Bottom, new Vector2(0, 13)) : (Anchor.Left, new Vector2(-20, 0));
        _sign.Find("Again")!.Active = isAgain;
    }
}
