namespace Quenvell.Game;

/// <summary>Builds a planet on a free orbit.</summary>
public sealed class CreatePlanetSignal
{
    public string UID = "";

    public StructureTypeEnum StructureType;

    public int CategoryIndex;
}

/// <summary>Opens the first orbit around a star remnant.</summary>
public sealed class CreateFirstPlanetSlotSignal
{
    public string ParentUID = "";
}

/// <summary>A planet is finished and begins to produce.</summary>
public sealed class PlanetStateModifySignal
{
    public string UID = "";

    public PlanetStateEnum NewPlanetState;
}

/// <summary>The player has begun to steer, so nothing else may move their character.</summary>
public sealed class OnStartFollowPlanetSignal;

/// <summary>Opens the choice of planet types.</summary>
public sealed class PlanetTypeSelectWindowSignal() : WindowSignal(WindowTypeEnum.PlanetTypeSelectionWindow)
{
    public string UID = "";
}

/// <summary>Opens the window in which a planet is built.</summary>
public sealed class PlanetConfigurationWindowSignal() : WindowSignal(WindowTypeEnum.PlanetConfigurationWindow)
{
    public string UID = "";

    public StructureTypeEnum PlanetType;
}

public sealed class PlanetProductionWindowSignal() : WindowSignal(WindowTypeEnum.PlanetProductionWindow)
{
    public string UID = "";
}
