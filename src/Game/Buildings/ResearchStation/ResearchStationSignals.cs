namespace Quenvell.Game;

/// <summary>A blueprint has been researched.</summary>
public sealed class ResearchStationProductionCompletedSignal
{
    public BlueprintTypeEnum BlueprintType;
}
