namespace Quenvell.Game;

/// <summary>The player has upgraded a gluon field.</summary>
public sealed class UpgradeMagneticFieldsSignal
{
    public MagneticFieldsUpgradeTypeEnum MagneticFieldsUpgradeType;

    public string GUID = "";
}

/// <summary>Opens the upgrades of a gluon field.</summary>
public sealed class UpgradeMagneticFieldsWindowSignal() : WindowSignal(WindowTypeEnum.UpgradeMagneticFieldWindow)
{
    public required HotSpotData HotSpotData;
}
