namespace Quenvell.Game;

/// <summary>Lets the player watch a great celebration from nearby, without anything in front of it.</summary>
public sealed class TownSpectacle(Celebrations celebrations, PlayerFreedom freedom, PlayerHolds holds, Waits waits, SignalBus signalBus, Lifetime lifetime)
{
    private const PlayerHoldEnum Held =
        PlayerHoldEnum.Input | PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels | PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu;

    /// <summary>Closes the window of a town that becomes a city or a metropolis, and opens it again after the celebration.</summary>
    public async Task WatchFromWindow(CivilizationData town)
    {
        signalBus.Fire(WindowSignal.Close(WindowTypeEnum.CivilizationDetailsWindow));
        await Watch(town);
        if (!freedom.IsUnled) return;
        signalBus.Fire(new CivilizationDetailsWindowSignal { UID = town.UID });
    }

    public async Task Watch(CivilizationData town)
    {
        var moment = lifetime.Part();
        holds.Take(this, Held, moment);
        await waits.Until(() => !celebrations.IsWorthSeeing(town.UID), moment);
        moment.End();
    }
}
