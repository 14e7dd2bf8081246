namespace Quenvell.Game;

/// <summary>Finds the nearest suitable field, and a place from which the player can see all of it.</summary>
public sealed class NearestFields(
    GenericFieldsManager fields, StructurePlaces buildings, PlayerManager player, Destination destination, WondersSO wonders)
{
    /// <summary>Factor for the distance to the current destination. Another field must be nearer than that to replace it.</summary>
    private const float Loyalty = 0.7f;

    /// <summary>Factor for the distance to fields in front of a sight in the background, where they are hard to see.</summary>
    private const float Unseen = 4;

    /// <summary>Factor for the distance to fields behind the singularity. On the way there, the player would seem to be led home.</summary>
    private const float BehindHome = 1.5f;

    /// <summary>
    /// Shares of a field's radius: how much of the field a sign must leave visible, and how far beside its middle the player stops to see all of it.
    /// </summary>
    private const float Core = 0.6f, Beside = 1.3f;

    /// <summary>Returns the nearest suitable field, or null. The distance is measured from the player unless <paramref name="from"/> is given.</summary>
    public MissionPlace? Find(LayerTypeEnum layer, Func<HotSpotData, bool> isMeant, Vector3? from = null)
    {
        var here = from ?? player.GetPlayerPosition() ?? default;
        HotSpotData? nearest = null;
        var least = float.PositiveInfinity;
        foreach (var field in fields.GetHotSpots(layer))
        {
            if (DistanceTo(field) is var distance && distance < least && fields.IsPlayable(field.TilePosition) && isMeant(field))
                (nearest, least) = (field, distance);
        }

        return nearest is null ? null : new MissionPlace(layer, nearest.Place, Radius: Core * nearest.Radius);

        float DistanceTo(HotSpotData field) => Vector3.Distance(field.Place, here)
            * (destination.Place is { } goal && goal.Layer == layer && goal.Position == field.Place ? Loyalty : 1)
            * (wonders.AreBehind(layer, field.Place) ? Unseen : 1)
            * (IsBehindHome(field.Place, here.Flat()) ? BehindHome : 1);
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

    private static bool IsBehindHome(Vector3 place, Vector3 from)
    {
        var way = place - from;
        var toHome = Math.Clamp(-Vector3.Dot(from, way) / way.LengthSquared(), 0, 1);
        return toHome > 0 && (from + toHome * way).Length() < MissionPlace.SingularityRadius && from.Length() > MissionPlace.SingularityRadius;
    }
}
