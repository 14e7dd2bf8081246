namespace Quenvell.Game;

/// <summary>Sent when the player has bought a level of an upgrade.</summary>
public sealed class UpgradeElementItemSignal
{
    public UpgradeTypeEnum UpgradeType;
}
