namespace Quenvell.Game;

/// <summary>
/// Lets the player watch from nearby how a town becomes a city or a metropolis. The window of the town closes for that time and opens again afterwards.
/// </summary>
public sealed class TownSpectacle(Celebrations celebrations, PlayerFreedom freedom, PlayerHolds holds, Waits waits, SignalBus signalBus, Lifetime lifetime)
{
    private const PlayerHoldEnum Held =
        PlayerHoldEnum.Input | PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels | PlayerHoldEnum.LeftMenu | PlayerHoldEnum.RightMenu;

    public async Task Watch(CivilizationData town)
    {
        signalBus.Fire(WindowSignal.Close(WindowTypeEnum.CivilizationDetailsWindow));
        var moment = lifetime.Part();
        holds.Take(this, Held, moment);
        await waits.Until(() => !celebrations.IsWorthSeeing(town.UID), moment);
        moment.End();
        if (!freedom.IsUnled) return;
        signalBus.Fire(new CivilizationDetailsWindowSignal { UID = town.UID });
    }
}
