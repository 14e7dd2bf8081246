namespace Quenvell.Game;

/// <summary>Computes what towns produce in a cycle. Each stage of a town yields more for the same cost.</summary>
public sealed class TownIncome(TownStages stages)
{
    private readonly Dictionary<(CivilizationElementData Level, TownStageSO Stage), Dictionary<ResourceTypeEnum, int>> _yields = [];

    public Dictionary<ResourceTypeEnum, int> YieldOf(CivilizationData civilization, CivilizationElementData level)
    {
        var stage = stages.StageOf(civilization);
        if (_yields.TryGetValue((level, stage), out var known)) return known;
        var made = level.ResourcesProduction.Select(static made => (Resource: made.Key, Amount: made.Value)).Concat(stages.FindExtras(civilization));
        return _yields[(level, stage)] = made.ToDictionary(static made => made.Resource, made => (int)Math.Round(made.Amount * stage.Income));
    }
}
