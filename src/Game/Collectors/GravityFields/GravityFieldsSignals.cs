/*
 * Defines two signals: one reports a bought upgrade by the field's ID, the other opens the upgrade
 * window for a field.
 */
namespace Quenvell.Game;

/// <summary>The player has upgraded a gravity field.</summary>
public sealed class UpgradeGravityFieldsSignal
{
    public GravityFieldsUpgradeTypeEnum GravityFieldsUpgradeType;

    public string GUID = "";
}

public sealed class GravityFieldsUpgradeWindowSignal() : WindowSignal(WindowTypeEnum.GravityFieldsUpgradeWindow)
{
    public required HotSpotData HotSpotData;
}
