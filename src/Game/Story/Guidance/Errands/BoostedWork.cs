namespace Quenvell.Game;

/// <summary>
/// Lets the player make the most of a running booster: they fill their storage and bring the load home before it ends. Only work in the same layer,
/// an epoch that they can fill and an explosion that they wait for come first. In space they gather as they like, and are only called home in time.
/// </summary>
public sealed class BoostedWork(
    GlobalBoosters boosters, ErrandPlaces places, FieldPlaces fields, StarTimers stars, PlayerStorageManager storage, GameECSViewsManager views)
{
    /// <summary>Seconds before the end of a booster between which it calls players home from space. The way takes them a while.</summary>
    private const double LastCall = 35, TooLate = 8;

    /// <summary>Smallest load, as a share of the storage, for which the way home from space is worthwhile.</summary>
    private const float WorthTheWay = 0.2f;

    private static readonly Errand Filling = new(MissionTypeEnum.CollectResourceToStorage, "Booster runs: fill your storage") { IsMeanwhile = true };
    private static readonly Errand Unloading = new(MissionTypeEnum.CollectResourceToStorage, "Bring your load home");

    /// <summary>
    /// Whether a player in space should bring their load home now, so that the booster still multiplies it. Nobody is called away from a star that is about to
    /// explode.
    /// </summary>
    public bool CallsHome => views.IsInSpace && boosters.SecondsLeft is > TooLate and <= LastCall && storage.CurrentStorageCapacityRatio >= WorthTheWay
        && !stars.IsEndAwaited;

    /// <summary>Whether this comes before an errand for which the player would open a window or travel to another layer.</summary>
    public bool IsBefore(Errand? errand) => Find(errand is { } next && places.Find(next) is { IsAnywhere: true } epoch ? epoch : null) is not null;

    /// <summary>Returns null if no booster runs, if there is nothing to gather, or if the player already has other work here.</summary>
    /// <param name="work">Where the player would go without the booster.</param>
    public (Errand Errand, MissionPlace Place)? Find(MissionPlace? work)
    {
        if (boosters.Running is null || views.IsInSpace || (work is { } next && SpaceWork.IsExplosionNear(next))) return null;
        if (work is { IsSingularity: false } place && (place.IsAnywhere || place.Layer == views.CurrentLayerType)) return null;
        var isEmpty = storage.ParticlesInPlayerStorageCount == 0;
        if ((isEmpty || storage.IsWorthFilling) && fields.FindFilled() is { } field) return (Filling, field);
        return isEmpty ? null : (Unloading, MissionPlace.Singularity(views.CurrentLayerType));
    }
}
