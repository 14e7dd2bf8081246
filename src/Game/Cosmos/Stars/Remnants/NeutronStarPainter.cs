namespace Quenvell.Game;

/// <summary>Draws a neutron star within the lines of its magnetic field, which turns with it.</summary>
internal sealed class NeutronStarPainter(RenderAssets assets)
{
    private const float SecondsOfTurn = 7;

    /// <summary>Angle between the axis of the field and the one around which the star turns, in radians.</summary>
    private const float Slant = 0.75f;

    private readonly Material _star = assets.Material("Stars/NeutronStar");

    /// <param name="field">Colour of the magnetic field.</param>
    /// <param name="own">A number from 0 to 1 by which neutron stars differ.</param>
    public void Draw(Frame frame, Vector3 place, float radius, Vector3 colour, Vector3 field, float glow, float own)
    {
        var axis = AxisAt(frame.Clock / SecondsOfTurn + own, own);
        var (aside, up) = (Vector3.Dot(axis, frame.View.Right), Vector3.Dot(axis, frame.View.Up));
        var look = new Vector4(field, MathF.Sqrt(aside * aside + up * up));
        var star = Instance.Sprite(place, radius, colour, glow, own * 90, look);
        frame.Add(_star, star with { C = star.C with { Z = MathF.Atan2(aside, up) } });
    }

    /// <summary>Returns the axis of the field.</summary>
    private static Vector3 AxisAt(float turns, float own)
    {
        var (sin, cos) = MathF.SinCos(turns % 1 * MathF.Tau);
        var axis = new Vector3(MathF.Sin(Slant) * cos, MathF.Cos(Slant), MathF.Sin(Slant) * sin);
        return Vector3.Transform(axis, Quaternion.CreateFromAxisAngle(Vector3.Normalize(new Vector3(1, 0, own - 0.5f)), 0.5f * (own - 0.5f)));
    }
}
