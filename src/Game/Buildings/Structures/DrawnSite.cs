namespace Quenvell.Game;

/// <summary>A building site as it is drawn now.</summary>
/// <param name="Place">Its middle on the ground.</param>
/// <param name="Radius">How near the player must come to pay.</param>
/// <param name="Paid">The part that has been delivered; it glides.</param>
/// <param name="SinceGift">Seconds since something last arrived.</param>
/// <param name="Size">Less than 1 while it rises.</param>
/// <param name="Solid">Less than 1 when it would hide the player: then what stands higher than he is only a drawing.</param>
/// <param name="Invites">More than 0 while the player flies over it with what it lacks.</param>
/// <param name="AtHand">The part that it would have if he paid all that he owns; it glides, too.</param>
public readonly record struct DrawnSite(
    Vector3 Place, float Radius, float Paid, float SinceGift = 10, float Size = 1, float Solid = 1, float Invites = 0, float AtHand = 0)
{
    /// <summary>So much of a building can't hide anybody.</summary>
    private const float Low = 0.4f;

    public Matrix4x4 Pose => StructurePlace.At(Place, Size);

    /// <summary>How high the building stands already, in the world. What is above is only a drawing.</summary>
    public float Stands(float height) => Paid > 0 ? Place.Y + height * Math.Min(Paid, float.Lerp(Low, 1, Solid)) : float.MinValue;

    /// <summary>The drawing shines up to here.</summary>
    public float Shines(float height) => AtHand > 0 ? Place.Y + height * AtHand : float.MinValue;
}
