namespace Quenvell.Game;

/// <summary>Moves the star of the current solar system to a state.</summary>
public sealed class StarStateChangePrepareSignal
{
    public StarStateEnum StarState;

    public StructureTypeEnum SupernovaRemnantType;
}

/// <summary>Moves a star to a state.</summary>
public sealed class StarStateChangeSignal
{
    public string GUID = "";

    public StarStateEnum StarState;

    public StructureTypeEnum SupernovaRemnantType;
}

/// <summary>A star has entered a state.</summary>
public sealed class StarStateUpdatedSignal
{
    public string GUID = "";

    public StarStateEnum StarState;
}

/// <summary>The labels and billboards of a star must be updated.</summary>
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

/// <summary>The star of the current solar system begins to explode.</summary>
public sealed class StarExplosionSignal;

/// <summary>The core of an exploded star has appeared in front of the player.</summary>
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

/// <summary>The player has caught particles that a star threw out.</summary>
public sealed class StarCollectParticleSignal
{
    public string StarUID = "";

    public List<ParticleTypeEnum> Resources = [];
}

/// <summary>Gathers all particles that the star of the current solar system has thrown out.</summary>
public sealed class StarExplosionParticleAutoCollectSignal;

/// <summary>Shows resources from the explosion of a star on their way to the wallet.</summary>
public sealed class StarExplosionParticleAutoCollectUIFXSignal
{
    public Vector3 SpawnPosition;

    public Dictionary<ResourceTypeEnum, int> Resources = [];
}

/// <summary>A black hole has swallowed the stars around it.</summary>
public sealed class RemoveAllStarsAroundBlackHoleSignal
{
    public string ParentUID = "";

    public List<string> StarsToRemove = [];
}

/// <summary>Shows a line of text while a star explodes.</summary>
public sealed class StarExplosionLabelWindowSignal() : WindowSignal(WindowTypeEnum.StarExplosionLabelWindow)
{
    public string Text = "";
}

/// <summary>Opens the window in which the player chooses the remnant of a star.</summary>
public sealed class SupernovaRemnantWindowSignal() : WindowSignal(WindowTypeEnum.SupernovaRemnantWindow)
{
    public string UID = "";
}
