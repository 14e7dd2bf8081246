namespace Quenvell.Game;

/// <summary>Lets the camera look aside to show a star together with the pilot beside it. From close by, the star would otherwise be at the edge.</summary>
public sealed class StarInPicture(SpaceMediator space, GameTime time)
{
    /// <summary>Greatest distances of the star from the middle of the picture, to the side and ahead. Relative to the distance of the camera.</summary>
    private const float Beside = 0.15f, Ahead = 0.1f;

    /// <summary>Distances from the star: the pilot is beside it up to the first, and at a planet or on the way there from the second on.</summary>
    private const float AtStar = 112, Away = 150;

    private const float HalfLife = 0.15f;

    private Vector3 _aside;

    /// <summary>Returns how far the camera looks aside. Call it once per tick.</summary>
    public Vector3 Follow(Vector3 centre, float distance)
    {
        var goal = space.ShownStar is { } star ? FindAside((star.StarPosition - centre).Flat(), distance) : Vector3.Zero;
        return _aside = _aside.Glide(goal, time.Delta / HalfLife);
    }

    private static Vector3 FindAside(Vector3 way, float distance)
    {
        var share = Ease.Smooth.At(Math.Clamp((Away - way.Length()) / (Away - AtStar), 0, 1));
        return share * (Along(CameraGround.Right, Beside) + Along(CameraGround.Ahead, Ahead));

        Vector3 Along(Vector3 direction, float most)
        {
            var offset = Vector3.Dot(way, direction);
            return direction * MathF.CopySign(Math.Clamp(MathF.Abs(offset) - most * distance, 0, MathF.Abs(offset) / 2), offset);
        }
    }
}
