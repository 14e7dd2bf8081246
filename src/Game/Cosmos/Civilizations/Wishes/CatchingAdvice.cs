namespace Quenvell.Game;

/// <summary>Finds how the player gets a resource that drifts through the world: they catch it themselves, or send out a crew.</summary>
public sealed class CatchingAdvice(FieldPlaces fields, WayToPlace way, ResourcesMediator wallet, PlayerStorageManager storage, CrewAdvice crew)
{
    /// <summary>For more than this many loads, the player sends out a crew instead.</summary>
    private const int MostLoads = 3;

    /// <summary>Returns null for a resource that the player can't catch.</summary>
    public SettlingStep? Find(ResourceTypeEnum resource, int missing)
    {
        if (!Shortages.CanCatch(resource)) return null;
        var loads = (double)missing / storage.PlayerStorageCapacity;
        if (loads > 1 && crew.FindComing(resource, missing) is { } coming) return coming;
        if (loads > MostLoads && crew.FindJourney(resource, missing) is { Go: not null } journey) return journey;
        return new(wallet.TellSource(resource, mostPlaces: 1), () => way.Take(fields.FindSource(resource, missing)));
    }
}
