namespace Quenvell.Game;

/// <summary>Sent after the player has built a graviton.</summary>
public sealed class CreateGravitonSignal;

/// <summary>A graviton has taken in particles.</summary>
public sealed class GravitonStorageCollectSignal
{
    public string GravitonUID = "";

    public Dictionary<ResourceTypeEnum, int> ResourcesToStorage = [];
}

/// <summary>A graviton hands over part of its storage to the player or to its cosmic string.</summary>
public sealed class GravitonStorageUnloadSignal
{
    public string GravitonUID = "";

    public Dictionary<ResourceTypeEnum, int> ResourcesToUpdate = [];
}

/// <summary>The player has bought one level of a graviton's upgrade.</summary>
public sealed class GravitonUpgradeElementSignal
{
    public GravitonUpgradeTypeEnum GravitonUpgradeType;

    public string GUID = "";
}

public sealed class GravitonOpenWindowSignal() : WindowSignal(WindowTypeEnum.GravitonDetailsWindow)
{
    public StructureTypeEnum GravitonType;

    public string GravitonUID = "";

    public static GravitonOpenWindowSignal For(GravitonData graviton) => new() { GravitonType = graviton.Type, GravitonUID = graviton.UID };
}
