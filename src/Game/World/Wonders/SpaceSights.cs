namespace Quenvell.Game;

/// <summary>Finds the sights of space that shine. Far ones light up one after another, so that there is a next one until the player has seen all.</summary>
public sealed class SpaceSights(WondersSO wonders, WonderVisits visits)
{
    private List<WonderSO> All => wonders.Layers[LayerTypeEnum.Space];

    public bool Shines(WonderSO sight) => !sight.IsFar || visits.Has(sight.Kind, sight.Name) || FindFirstNew() == sight;

    /// <summary>Returns the sight over which the player is, or null.</summary>
    public WonderSO? FindAt(Vector3 player)
    {
        foreach (var sight in All)
            if (Shines(sight) && Vector3.Distance(Wonder.AboveOf(sight.Place), player.Flat()) < Wonder.Near * sight.Size) return sight;

        return null;
    }

    /// <summary>Returns the nearest sight that the player hasn't seen yet, or null.</summary>
    public WonderSO? FindNew(Vector3 from)
    {
        var (nearest, least) = ((WonderSO?)null, float.PositiveInfinity);
        foreach (var sight in All)
        {
            if (visits.Has(sight.Kind, sight.Name) || !Shines(sight)) continue;
            if (Vector3.Distance(Wonder.AboveOf(sight.Place), from) is var way && way < least) (nearest, least) = (sight, way);
        }

        return nearest;
    }

    /// <summary>Returns the far sight that has lit up last, or null if there is none that the player hasn't seen yet.</summary>
    public WonderSO? FindNewFar() => FindFirstNew() is { IsFar: true } sight ? sight : null;

    private WonderSO? FindFirstNew()
    {
        foreach (var sight in All) if (!visits.Has(sight.Kind, sight.Name)) return sight;
        return null;
    }
}
