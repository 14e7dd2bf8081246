namespace Quenvell.Game;

/// <summary>Finds sights of space that shine at the player's level.</summary>
public sealed class SpaceSights(WondersSO wonders, WonderVisits visits, ExperienceManager experience)
{
    private List<WonderSO> All => wonders.Layers[LayerTypeEnum.Space];

    public bool Shines(WonderSO sight) => sight.Level <= experience.CurrentPlayerLevel;

    /// <summary>Returns the sight over which the player is, or null.</summary>
    public WonderSO? FindAt(Vector3 player)
    {
        foreach (var sight in All)
            if (Shines(sight) && Vector3.Distance(Wonder.AboveOf(sight.Place), player.Flat()) < Wonder.Near * sight.Size) return sight;

        return null;
    }

    /// <summary>Returns the nearest sight that the player hasn't seen yet, or null.</summary>
    /// <param name="leastLevel">Sights that shine from an earlier level on don't count.</param>
    public WonderSO? FindNew(Vector3 from, int leastLevel = 0)
    {
        var (nearest, least) = ((WonderSO?)null, float.PositiveInfinity);
        foreach (var sight in All)
        {
            if (sight.Level < leastLevel || !Shines(sight) || visits.Has(sight.Kind, sight.Name)) continue;
            if (Vector3.Distance(Wonder.AboveOf(sight.Place), from) is var way && way < least) (nearest, least) = (sight, way);
        }

        return nearest;
    }
}
