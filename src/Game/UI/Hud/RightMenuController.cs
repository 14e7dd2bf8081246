namespace Quenvell.UI;

/// <summary>The right side of the HUD, with the menu.</summary>
public sealed class RightMenuController : SideMenuController
{
    protected override PlayerHoldEnum Side => PlayerHoldEnum.RightMenu;
}
