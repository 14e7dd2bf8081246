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

/// <summary>A star has come to a stage.</summary>
public sealed class StarStateUpdatedSignal
{
    public string GUID = "";

    public StarStateEnum StarState;
}

/// <summary>What is written about a star is to be written anew.</summary>
public sealed class UpdateStarDiegeticSignal(string guid)
{
    public string GUID = guid;
}

/// <summary>Shows the billboard of a star as if the player had come near it, or hides it.</summary>
public sealed class StarBillboardDiegeticActivateSignal
{
    public bool State;

    public string UID = "";
}

/// <summary>The star explodes that the player is looking at.</summary>
public sealed class StarExplosionSignal;

/// <summary>The core of an exploded star lies before the player.</summary>
public sealed class StarCoreSpawnSignal
{
    public string UID = "";
}

/// <summary>Shows the billboard of a star's core as if the player had come near it, or hides it.</summary>
public sealed class StarCoreBillboardDiegeticActivateSignal
{
    public bool State;

    public string UID = "";
}

/// <summary>The player has caught what a star threw out.</summary>
public sealed class StarCollectParticleSignal
{
    public string StarUID = "";

    public List<ParticleTypeEnum> Resources = [];
}

/// <summary>Gathers everything that the star has thrown out which the player sees from nearby.</summary>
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
