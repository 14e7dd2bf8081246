namespace Quenvell.Game;

/// <summary>A blueprint is researched.</summary>
public sealed class ResearchStationProductionCompletedSignal
{
    public BlueprintTypeEnum BlueprintType;
}
