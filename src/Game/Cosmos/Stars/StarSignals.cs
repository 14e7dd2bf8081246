namespace Quenvell.Game;

/// <summary>The star that is shown is to enter a stage.</summary>
public sealed class StarStateChangePrepareSignal
{
    public StarStateEnum StarState;

    public StructureTypeEnum SupernovaRemnantType;
}

/// <summary>A star enters a stage.</summary>
public sealed class StarStateChangeSignal
{
    public string GUID = "";

    public StarStateEnum StarState;

    public StructureTypeEnum SupernovaRemnantType;
}

/// <summary>The player has caught what a star threw out.</summary>
public sealed class StarCollectParticleSignal
{
    public List<ParticleTypeEnum> Resources = [];
}

/// <summary>Gathers everything that a star threw out.</summary>
public sealed class StarExplosionParticleAutoCollectSignal;

/// <summary>What a star threw out flies to the wallet.</summary>
public sealed class StarExplosionParticleAutoCollectUIFXSignal
{
    public Vector3 SpawnPosition;

    public Dictionary<ResourceTypeEnum, int> Resources = [];
}

/// <summary>Stars have gone into the black hole that they circled.</summary>
public sealed class RemoveAllStarsAroundBlackHoleSignal
{
    public string ParentUID = "";

    public List<string> StarsToRemove = [];
}

/// <summary>Opens the window of a star.</summary>
public sealed class StarProductionWindowSignal : WindowSignal
{
    public StructureTypeEnum StarType;

    public string StarUID = "";
}

/// <summary>Shows a line over the screen while a star explodes.</summary>
public sealed class StarExplosionLabelWindowSignal : WindowSignal
{
    public string Text = "";
}

/// <summary>Opens the window in which a star gets its remnant.</summary>
public sealed class SupernovaRemnantWindowSignal : WindowSignal
{
    public string UID = "";
}

/// <summary>Opens the production of a solar system.</summary>
public sealed class SolarSystemProductionWindowSignal : WindowSignal
{
    public string UID = "";
}
