namespace Quenvell.Game;

/// <summary>Chooses the gluon field that the player feeds next, and finds what they lack for it.</summary>
public sealed class HungryFields(
    GenericFieldsManager fields, NearestFields nearest, MagneticFieldsMediator gluonFields, GravitonMediator gravitons, PlayerMeans means,
    PlayerHealthManager health, FieldDanger danger)
{
    /// <summary>
    /// Returns the nearest of the fields that make most at once, or null if none waits for supplies. Fields that the player can't fill, or whose products would
    /// hurt them too much, come last.
    /// </summary>
    /// <param name="enough">A field that makes more than this isn't any better.</param>
    public MissionPlace? Find(LayerTypeEnum layer, int enough = 1)
    {
        var most = 0;
        foreach (var field in fields.GetHotSpots(layer)) if (fields.IsPlayable(field.TilePosition)) most = Math.Max(most, CountUseful(field));
        return nearest.Find(layer, field => gluonFields.NeedsFeeding(field.OwnerUID) && CountUseful(field) == most);

        int CountUseful(HotSpotData hotSpot) =>
            gluonFields.NeedsFeeding(hotSpot.OwnerUID) && fields.FindMagneticField(hotSpot.OwnerUID) is { } field && CanFill(field)
            && health.CanSpare(danger.CountLoad(field))
                ? Math.Min(enough, gravitons.CountYield(hotSpot))
                : 0;
    }

    /// <summary>
    /// Returns what the player lacks for the gluon field that needs the fewest supplies, and how much this field needs. Returns null if the player can fill a
    /// field.
    /// </summary>
    public (ResourceTypeEnum Resource, int Price)? FindLack(LayerTypeEnum layer)
    {
        (ResourceTypeEnum, int)? lack = null;
        var least = int.MaxValue;
        foreach (var hotSpot in fields.GetHotSpots(layer))
        {
            if (fields.FindMagneticField(hotSpot.OwnerUID) is not { } field) continue;
            var wanted = 0;
            (ResourceTypeEnum, int)? first = null;
            foreach (var resource in field.Supplies)
            {
                var missing = field.GetMissing(resource);
                wanted += missing;
                if (means.CountOnceHome(resource) < missing) first ??= (resource, missing);
            }

            if (wanted >= least) continue;
            (least, lack) = (wanted, first);
            if (lack is null) return null;
        }

        return lack;
    }

    private bool CanFill(MagneticField field)
    {
        foreach (var resource in field.Supplies) if (means.CountOnceHome(resource) < field.GetMissing(resource)) return false;
        return true;
    }
}
