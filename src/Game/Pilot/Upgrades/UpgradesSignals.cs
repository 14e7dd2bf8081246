namespace Quenvell.Game;

/// <summary>Sent when the player has got a level of an upgrade.</summary>
public sealed class UpgradeElementItemSignal
{
    public UpgradeTypeEnum UpgradeType;
}
