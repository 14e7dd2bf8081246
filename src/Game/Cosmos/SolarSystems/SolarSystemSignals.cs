namespace Quenvell.Game;

/// <summary>Opens the site of a star.</summary>
public sealed class CreateSimplifiedSolarSystemSignal
{
    public string ParentUID = "";

    public string UID = "";

    public StructureTypeEnum StructureType;

    public Vector3 WorldPosition;
}

/// <summary>A thing in the sector has changed.</summary>
public sealed class ReloadSimplifiedSolarSystemsSignal
{
    public string ParentUID = "";
}

/// <summary>A black hole has swallowed stars, and their solar systems are gone.</summary>
public sealed class RemoveAllSolarSystemsAroundBlackHoleSignal
{
    public string ParentUID = "";

    public List<string> StarsToRemove = [];
}

/// <summary>Shows the billboard of a solar system as if the player had come near it.</summary>
public sealed class SimplifiedSolarSystemBillboardDiegeticActivateSignal
{
    public bool State;

    public string UID = "";
}

public sealed class SolarSystemProductionWindowSignal() : WindowSignal(WindowTypeEnum.SolarSystemProductionWindow)
{
    public string UID = "";
}
