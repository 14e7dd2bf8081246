namespace Quenvell.Game;

/// <summary>Tells when granted wishes come again, and what the player can do with them then.</summary>
public sealed class ReturningWishes(CivilizationManager towns, TownWishes wishes, TimeManager timers)
{
    /// <summary>Returns the granted wishes of a town as they will be when they come again, the next one first.</summary>
    public IEnumerable<(double SecondsLeft, CivilizationBasicTaskSO Wish)> FindIn(CivilizationData town) =>
        from granted in town.CivilizationTaskBasicData
        let wish = wishes.GetNext(town, granted.TaskIndex)
        where wish is not null
        let secondsLeft = timers.SecondsLeft(CivilizationManager.TaskTimer(town.UID, granted.TaskIndex), CompletedActionTypeEnum.CivilizationBasicTask)
        orderby secondsLeft
        select (secondsLeft, wish);

    /// <summary>
    /// Returns the seconds until enough wishes have come again for the stage, if the player grants all they can now. Only those count that the player can pay
    /// for today, all together. 0 if there are enough now, infinite if they have to come more than once.
    /// </summary>
    public double SecondsTo(CivilizationData town, TownStageSO stage)
    {
        var given = new Dictionary<ResourceTypeEnum, int>();
        var granted = wishes.FindGrantable(town, given);
        var missing = stage.Deliveries - TownStages.DeliveriesTo(town) - granted.Count;
        if (missing <= 0) return 0;
        var again =
            from open in wishes.GetAll(town).Index()
            where granted.Contains(open.Item)
            select (SecondsLeft: (double)open.Item.Time, Wish: wishes.GetNext(town, open.Index)!);
        var returning = FindIn(town).Concat(again).OrderBy(static next => next.SecondsLeft).ToList();
        return wishes.FindPayable(returning.Select(static next => next.Wish).Index(), given).Select(payable => returning[payable.Index].SecondsLeft)
            .Append(double.PositiveInfinity).Take(missing).Last();
    }

    /// <summary>
    /// Returns the seconds until wishes that come again pay this amount together, or until the last of them if they pay less. Null if none pays this reward.
    /// </summary>
    public double? SecondsToPay(ResourceTypeEnum reward, double amount)
    {
        var paying =
            from town in towns.GetDataFromSave()
            from returning in FindIn(town)
            where returning.Wish.RewardType == reward
            orderby returning.SecondsLeft
            select returning;
        double? last = null;
        foreach (var (seconds, wish) in paying)
        {
            last = seconds;
            amount -= wish.RewardValue;
            if (amount <= 0) break;
        }

        return last;
    }
}
