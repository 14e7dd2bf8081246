namespace Quenvell.Game;

/// <summary>Chooses among fields the one that is the shortest way for the player, and where he looks at it from.</summary>
public sealed class NearestFields(
    GenericFieldsManager fields, StructurePlaces buildings, PlayerManager player, Destination destination, WondersSO wonders)
{
    /// <summary>Another field than his destination has to be nearer than this part of the way that is left.</summary>
    private const float Loyalty = 0.7f;

    /// <summary>One before a sight in the deep, where it can hardly be seen, is taken for so many times farther away.</summary>
    private const float Unseen = 4;

    /// <summary>One behind the singularity counts as so many times farther away: on his way there he would seem to be led home.</summary>
    private const float BehindHome = 1.5f;

    /// <summary>How much of a field a sign must leave in sight, and how far beside it the player sees it whole, as shares of its radius.</summary>
    private const float Core = 0.6f, Beside = 1.3f;

    /// <summary>The nearest to a place, which is the player's own unless it is said.</summary>
    public MissionPlace? Find(LayerTypeEnum layer, Func<HotSpotData, bool> isMeant, Vector3? from = null)
    {
        var here = from ?? player.GetPlayerPosition() ?? default;
        var (nearest, least) = ((HotSpotData?)null, float.PositiveInfinity);
        foreach (var field in fields.GetHotSpots(layer))
        {
            if (DistanceTo(field) is var distance && distance < least && fields.IsPlayable(field.TilePosition) && isMeant(field))
                (nearest, least) = (field, distance);
        }

        return nearest is null ? null : new MissionPlace(layer, nearest.Place, Radius: Core * nearest.Radius);

        float DistanceTo(HotSpotData field) => Vector3.Distance(field.Place, here)
            * (destination.Place is { } goal && goal.Layer == layer && goal.Position == field.Place ? Loyalty : 1)
            * (wonders.AreBehind(layer, field.Place) ? Unseen : 1)
            * (IsBehindHome(field.Place, here with { Y = 0 }) ? BehindHome : 1);
    }

    /// <summary>The field that was found.</summary>
    public HotSpotData? At(MissionPlace place) =>
        fields.GetHotSpots(place.Layer).Find(place.Position, static (field, here) => field.Place == here);

    /// <summary>Where he sees a field that he only tends: to that side of it where nothing else is so near that its card would open.</summary>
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
