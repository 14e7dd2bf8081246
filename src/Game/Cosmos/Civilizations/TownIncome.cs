namespace Quenvell.Game;

/// <summary>Computes what towns produce in a cycle. Each stage of a town yields a little more for the same cost.</summary>
public sealed class TownIncome(TownStages stages)
{
    private readonly Dictionary<(CivilizationElementData Level, TownStageSO Stage), Dictionary<ResourceTypeEnum, int>> _yields = [];

    public Dictionary<ResourceTypeEnum, int> YieldOf(CivilizationData civilization, CivilizationElementData level)
    {
        var stage = stages.StageOf(civilization);
        if (_yields.TryGetValue((level, stage), out var known)) return known;
        return _yields[(level, stage)] = level.ResourcesProduction.ToDictionary(static made => made.Key, made => (int)Math.Round(made.Value * stage.Income));
    }
}
