namespace Quenvell.UI;

/// <summary>Where features can put something around the world's picture.</summary>
public enum HudPlaceEnum
{
    None = 0,

    /// <summary>Billboards, over what the player has come near.</summary>
    Billboards,

    /// <summary>At the upper left, under the player's bars.</summary>
    Status,

    /// <summary>Balances in a row along the top.</summary>
    Wallet,

    /// <summary>In the middle, under the balances.</summary>
    Top,

    /// <summary>At the upper right, above the menu.</summary>
    Map,

    /// <summary>The column of buttons at the right.</summary>
    Menu,

    /// <summary>The row at the lower right.</summary>
    Corner,
}
