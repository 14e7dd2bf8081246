namespace Quenvell.Game;

/// <summary>Finds the nearest or richest suitable field, and a place from which the player can see all of it.</summary>
public sealed class NearestFields(
    GenericFieldsManager fields, StructurePlaces buildings, PlayerManager player, Destination destination)
{
    /// <summary>Factor for the distance to the current destination. Another field must be nearer than that to replace it.</summary>
    private const float Loyalty = 0.7f;

    /// <summary>Factor for the distance to fields behind the singularity. On the way there, the player would seem to be led home.</summary>
    private const float BehindHome = 1.5f;

    /// <summary>
    /// Shares of a field's radius: how much of the field a sign must leave visible, and how far beside its middle the player stops to see all of it.
    /// </summary>
    private const float Core = 0.6f, Beside = 1.3f;

    /// <summary>The player could fly this far in the time that they need to empty a field.</summary>
    private const float Stay = 30;

    /// <summary>Returns the nearest suitable field, or null. The distance is measured from the player unless <paramref name="from"/> is given.</summary>
    public MissionPlace? Find(LayerTypeEnum layer, Func<HotSpotData, bool> isMeant, Vector3? from = null)
    {
        var here = from ?? player.GetPlayerPosition() ?? default;
        HotSpotData? nearest = null;
        var least = float.PositiveInfinity;
        foreach (var field in fields.GetHotSpots(layer))
        {
            if (WayTo(field, layer, here) is var way && way < least && fields.IsPlayable(field.TilePosition) && isMeant(field)) (nearest, least) = (field, way);
        }

        return nearest is null ? null : PlaceOf(nearest, layer);
    }

    /// <summary>Returns the field where the player gets most for their time, or null if there is nothing to get.</summary>
    /// <param name="count">How much the player gets from a field.</param>
    /// <param name="most">No field gives more than this.</param>
    public MissionPlace? FindRichest(LayerTypeEnum layer, Func<HotSpotData, int> count, int most)
    {
        var here = player.GetPlayerPosition() ?? default;
        HotSpotData? richest = null;
        var least = float.PositiveInfinity;
        foreach (var field in fields.GetHotSpots(layer))
        {
            var way = WayTo(field, layer, here) + Stay;
            if (way / most >= least || !fields.IsPlayable(field.TilePosition)) continue;
            if (count(field) is > 0 and var amount && way / amount < least) (richest, least) = (field, way / amount);
        }

        return richest is null ? null : PlaceOf(richest, layer);
    }

    /// <summary>Returns the field at this place, or null.</summary>
    public HotSpotData? At(MissionPlace place) =>
        fields.GetHotSpots(place.Layer).Find(place.Position, static (field, here) => field.Place == here);

    /// <summary>Returns where the player stops to see the whole field. This is the side with more room, so that no billboard of a neighbour opens.</summary>
    public Vector3 FindRest(HotSpotData field, LayerTypeEnum layer)
    {
        var aside = CameraGround.Right * (Beside * field.Radius);
        return RoomAt(field.Place + aside) >= RoomAt(field.Place - aside) ? field.Place + aside : field.Place - aside;

        float RoomAt(Vector3 place)
        {
            var room = buildings.RoomAt(layer, place);
            foreach (var other in fields.GetHotSpots(layer))
                if (other != field) room = Math.Min(room, Vector3.Distance(other.Place, place) - other.Radius);
            return room;
        }
    }

    private static MissionPlace PlaceOf(HotSpotData field, LayerTypeEnum layer) => new(layer, field.Place, Radius: Core * field.Radius);

    /// <summary>Distance to the field, longer or shorter for fields that suit the player less or more than others.</summary>
    private float WayTo(HotSpotData field, LayerTypeEnum layer, Vector3 here) => Vector3.Distance(field.Place, here)
        * (destination.Place is { } goal && goal.Layer == layer && goal.Position == field.Place ? Loyalty : 1)
        * (IsBehindHome(field.Place, here.Flat()) ? BehindHome : 1);

    private static bool IsBehindHome(Vector3 place, Vector3 from)
    {
        var way = place - from;
        var toHome = Math.Clamp(-Vector3.Dot(from, way) / way.LengthSquared(), 0, 1);
        return toHome > 0 && (from + toHome * way).Length() < MissionPlace.SingularityRadius && from.Length() > MissionPlace.SingularityRadius;
    }
}
