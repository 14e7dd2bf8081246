namespace Quenvell.Game;

/// <summary>Announces what comes in while the player is away. The time is that of the longest absence that counts.</summary>
public sealed class AbsenceIncome(ExpectedIncome income, UpgradesManager upgrades) : IPromises
{
    public IEnumerable<Promise> FindPromises()
    {
        var seconds = upgrades.LongestAbsence;
        var made = income.FindAll(isAway: true).Where(rate => rate.Value * seconds >= 1).ToList();
        if (made.Count == 0) return [];
        var (resource, rate) = made.MaxBy(static rate => rate.Value);
        var name = $"{ResourceTexts.Tell(resource, rate * seconds)}{(made.Count > 1 ? " and more" : "")}";
        return [new Promise(PromiseKindEnum.Income, name, "Made while you were away", seconds) { Resource = resource }];
    }
}
