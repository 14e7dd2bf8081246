namespace Quenvell.Game;

/// <summary>Decides how bright particles are. Those that the player can collect now are the brightest, and with a full storage all are darker.</summary>
public sealed class GatheringFocus
{
    /// <summary>Brightness of particles out of reach, and of those for which there is no room.</summary>
    private const float Calm = 0.35f, Useless = 0.35f;

    /// <summary>Distance outside the reach at which particles have their lowest brightness.</summary>
    private const float Fading = 42;

    private Vector2 _place;
    private float _reach;
    private float _room;
    private ResourceTypeEnum _preferred;

    /// <param name="place">Position of the player.</param>
    /// <param name="reach">Radius in which the player collects. At 0 all particles have their full brightness.</param>
    /// <param name="room">1 if the player can carry more, 0 if not, and between them during the change.</param>
    /// <param name="preferred">The resource for which there is room even in a full storage, or None.</param>
    public void Set(Vector3 place, float reach, float room, ResourceTypeEnum preferred = ResourceTypeEnum.None)
    {
        _place = new Vector2(place.X, place.Z);
        _reach = reach;
        _room = room;
        _preferred = preferred;
    }

    /// <summary>Brightness of a particle with this resource, up to 1. The player can always see tachyons from afar.</summary>
    public float At(Vector3 place, ResourceTypeEnum resource)
    {
        if (_reach <= 0 || resource == ResourceTypeEnum.Tachyon) return 1;
        var away = (Vector2.Distance(new Vector2(place.X, place.Z), _place) - _reach) / Fading;
        return float.Lerp(Useless, float.Lerp(1, Calm, Ease.Smooth.At(Math.Clamp(away, 0, 1))), RoomFor(resource));
    }

    /// <summary>Returns 1 if the player can carry more of the resource, 0 if not, and values between them during the change.</summary>
    public float RoomFor(ResourceTypeEnum resource) => _preferred != ResourceTypeEnum.None && resource == _preferred ? 1 : _room;
}
