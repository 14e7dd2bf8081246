namespace Quenvell.Game;

/// <summary>The player turns a free place into a planet.</summary>
public sealed class CreatePlanetSignal
{
    public string UID = "";

    public StructureTypeEnum StructureType;

    public int CategoryIndex;
}

/// <summary>A star has become something that planets can circle.</summary>
public sealed class CreateFirstPlanetSlotSignal
{
    public string ParentUID = "";
}

/// <summary>A planet is built, and begins to work.</summary>
public sealed class PlanetStateModifySignal
{
    public string UID = "";

    public PlanetStateEnum NewPlanetState;
}

/// <summary>The player steers, so nothing else moves the character.</summary>
public sealed class OnStartFollowPlanetSignal;

/// <summary>Opens the choice of planet types.</summary>
public sealed class PlanetTypeSelectWindowSignal : WindowSignal
{
    public string UID = "";
}

/// <summary>Opens the window in which a planet is built.</summary>
public sealed class PlanetConfigurationWindowSignal : WindowSignal
{
    public string UID = "";

    public StructureTypeEnum PlanetType;
}

/// <summary>Opens the production of a planet.</summary>
public sealed class PlanetProductionWindowSignal : WindowSignal
{
    public string UID = "";
}
