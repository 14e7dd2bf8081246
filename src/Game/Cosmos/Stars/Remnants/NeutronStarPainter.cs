namespace Quenvell.Game;

/// <summary>Draws a neutron star within the lines of its magnetic field. Two beams sweep around it like those of a lighthouse.</summary>
internal sealed class NeutronStarPainter(RenderAssets assets)
{
    private const float SecondsOfTurn = 7;

    /// <summary>Angle between the beams and the axis around which the star turns, in radians.</summary>
    private const float Slant = 0.75f;

    /// <summary>Size of a beam, in radii of the star.</summary>
    private const float BeamLength = 17, BeamHalfWidth = 2.6f;

    /// <summary>Additional brightness of the star while a beam points at the camera.</summary>
    private const float Flash = 0.7f;

    private readonly Material _star = assets.Material("Stars/NeutronStar");
    private readonly Material _beam = assets.Material("Stars/Beam");

    /// <param name="field">Colour of the magnetic field and the beams.</param>
    /// <param name="own">A number from 0 to 1 by which neutron stars differ.</param>
    public void Draw(Frame frame, Vector3 place, float radius, Vector3 colour, Vector3 field, float glow, float own)
    {
        var axis = AxisAt(frame.Clock / SecondsOfTurn + own, own);
        var (aside, up) = (Vector3.Dot(axis, frame.View.Right), Vector3.Dot(axis, frame.View.Up));
        var facing = MathF.Abs(Vector3.Dot(axis, frame.View.Forward));
        var look = new Vector4(field, MathF.Sqrt(aside * aside + up * up));
        var star = Instance.Sprite(place, radius, colour, glow * (1 + Flash * MathF.Pow(facing, 8)), own * 90, look);
        frame.Add(_star, star with { C = star.C with { Z = MathF.Atan2(aside, up) } });
        for (var side = -1; side <= 1; side += 2)
            frame.Add(_beam, Instance.Strand(place, place + axis * (side * radius * BeamLength), radius * BeamHalfWidth, colour, field, glow, own));
    }

    /// <summary>Returns the direction of the beams.</summary>
    private static Vector3 AxisAt(float turns, float own)
    {
        var (sin, cos) = MathF.SinCos(turns % 1 * MathF.Tau);
        var beam = new Vector3(MathF.Sin(Slant) * cos, MathF.Cos(Slant), MathF.Sin(Slant) * sin);
        return Vector3.Transform(beam, Quaternion.CreateFromAxisAngle(Vector3.Normalize(new Vector3(1, 0, own - 0.5f)), 0.5f * (own - 0.5f)));
    }
}
