namespace Quenvell.Game;

/// <summary>Finds how the player gets a resource that drifts through the world: they catch it themselves, or send out a crew.</summary>
public sealed class CatchingAdvice(
    FieldPlaces fields, WayToPlace way, ResourcesMediator wallet, PlayerStorageManager storage, ExpeditionManager expeditions, SignalBus signalBus)
{
    /// <summary>For more than this many loads, the player sends out a crew instead.</summary>
    private const int MostLoads = 3;

    /// <summary>Returns null for a resource that the player can't catch.</summary>
    public SettlingStep? Find(ResourceTypeEnum resource, int missing)
    {
        if (!Shortages.CanCatch(resource)) return null;
        if (missing <= MostLoads * storage.PlayerStorageCapacity || expeditions.FindHours(resource, missing) is not { } hours)
            return new(wallet.TellSource(resource, mostPlaces: 1), () => way.Take(fields.FindSource(resource, missing)));
        var time = TimeUtils.ToLength(hours * TimeUtils.SecondsInHour);
        return new($"A crew brings enough in {time}", () => signalBus.Fire(WindowSignal.Open(WindowTypeEnum.ExpeditionWindow)));
    }
}
