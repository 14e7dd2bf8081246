namespace Quenvell.Game;

/// <summary>What the player can take now shines brightest. While he can carry no more the whole plasma is calm, until he has unloaded.</summary>
public sealed class GatheringFocus
{
    /// <summary>So much is left of the light of what is out of his reach, and of what he has no room for.</summary>
    private const float Calm = 0.35f, Useless = 0.35f;

    /// <summary>So far outside his reach it is as calm as it gets.</summary>
    private const float Fading = 60;

    private Vector2 _place;
    private float _reach;
    private float _room;
    private ResourceTypeEnum _kept;

    /// <param name="place">The player's.</param>
    /// <param name="reach">How far he gathers; 0 while nobody does, and all is as bright as it can be.</param>
    /// <param name="room">From 0 to 1: whether he can carry more.</param>
    /// <param name="kept">For this there is room in any case.</param>
    public void Set(Vector3 place, float reach, float room, ResourceTypeEnum kept = ResourceTypeEnum.None) =>
        (_place, _reach, _room, _kept) = (new Vector2(place.X, place.Z), reach, room, kept);

    /// <summary>How brightly such a resource shines there, up to 1.</summary>
    public float At(Vector3 place, ResourceTypeEnum resource)
    {
        if (_reach <= 0) return 1;
        var away = (Vector2.Distance(new Vector2(place.X, place.Z), _place) - _reach) / Fading;
        return float.Lerp(Useless, float.Lerp(1, Calm, Ease.Smooth.At(Math.Clamp(away, 0, 1))), RoomFor(resource));
    }

    /// <summary>From 0 to 1: whether he can carry more of it.</summary>
    public float RoomFor(ResourceTypeEnum resource) => _kept != ResourceTypeEnum.None && resource == _kept ? 1 : _room;
}
