namespace Quenvell.Game;

/// <summary>Founds a civilization on a planet.</summary>
public sealed class CreateCivilizationSignal
{
    public string UID = "";

    public string ParentUID = "";

    public CivilizationTypeEnum CivilizationType;
}

/// <summary>The player has delivered what a civilization asked for.</summary>
public sealed class RequiredCivilizationTaskSignal
{
    public string UID = "";

    public int Index;
}

/// <summary>Opens the choice of civilizations for a planet.</summary>
public sealed class CivilizationConfigurationWindowSignal() : WindowSignal(WindowTypeEnum.CivilizationConfiguration)
{
    public string PlanetUID = "";
}

public sealed class CivilizationDetailsWindowSignal() : WindowSignal(WindowTypeEnum.CivilizationDetailsWindow)
{
    public string UID = "";
}
