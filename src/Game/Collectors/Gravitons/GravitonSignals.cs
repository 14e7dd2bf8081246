namespace Quenvell.Game;

/// <summary>The player has built a graviton.</summary>
public sealed class CreateGravitonSignal;

/// <summary>Opens the window of a graviton.</summary>
public sealed class GravitonOpenWindowSignal : WindowSignal
{
    public StructureTypeEnum GravitonType;

    public string GravitonUID = "";
}
