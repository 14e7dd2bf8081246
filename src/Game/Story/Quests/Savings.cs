namespace Quenvell.Game;

/// <summary>What the player needs for the next number and the next equation while missions ask for them, so that nothing leads him to give it away.</summary>
public sealed class Savings(EntropyManager numbers, EquationManager equations, QuestManager quests)
{
    private readonly Dictionary<ResourceTypeEnum, double> _amounts = [];
    private int _changes = -1;

    public double Of(ResourceTypeEnum resource)
    {
        if (_changes != quests.Changes) Refresh();
        return _amounts.GetValueOrDefault(resource);
    }

    private void Refresh()
    {
        _changes = quests.Changes;
        _amounts.Clear();
        if (quests.Counts(MissionTypeEnum.UnlockVantor)) CollectionUtils.ConcatDictionariesWithNonUniqueKeys(_amounts, [numbers.NextCost]);
        if (quests.Counts(MissionTypeEnum.ClaimEquation)) CollectionUtils.ConcatDictionariesWithNonUniqueKeys(_amounts, [equations.NextCost]);
    }
}
