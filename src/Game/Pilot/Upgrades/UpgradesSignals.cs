namespace Quenvell.Game;

/// <summary>The player has bought one level of an upgrade.</summary>
public sealed class UpgradeElementItemSignal
{
    public UpgradeTypeEnum UpgradeType;
}
