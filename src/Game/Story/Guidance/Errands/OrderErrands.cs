namespace Quenvell.Game;

/// <summary>Leads the player to towns with wishes, or to what these towns wish for.</summary>
public sealed class OrderErrands(CivilizationManager towns, TownWishes wishes, TownStages stages, GoodTrades trades, ProductErrands products)
{
    /// <summary>
    /// Returns the errand to deliver what a town wishes for, if that is worth it, or else to make it. For metropolises there is a choice of towns, so the work
    /// must be possible now.
    /// </summary>
    public Errand? Find(bool isForMetropolis)
    {
        var asking = towns.GetDataFromSave();
        if (isForMetropolis) asking = asking.FindAll(town => !stages.HasMetropolis(town.CivilizationType));
        if (asking.Exists(isForMetropolis ? wishes.CanGrant : trades.IsCallFrom))
            return new Errand(MissionTypeEnum.CivilizationTask) { Place = MissionPlace.Space };

        if (isForMetropolis) asking = [.. asking.OrderByDescending(TownStages.DeliveriesTo)];
        var sources =
            from town in asking
            from order in wishes.FindOpen(town)
            select products.Find(order.DeliveryResourceType, order.Value, towns.NameOf(town));
        return sources.FirstOrDefault(errand => isForMetropolis ? products.CanBegin(errand) : errand is not null);
    }
}
