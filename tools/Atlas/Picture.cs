using System.Numerics;

namespace Corvamere.Tools;

/// <summary>Draws a coloured icon from a function. The pixels have premultiplied colour.</summary>
internal static class Picture
{
    public const int Side = 128;

    /// <summary>Pixels from the middle to the edge of an icon. The margin keeps neighbouring icons apart in small copies.</summary>
    public const float Unit = 60;

    private const int Finer = 3;

    public static byte[] Draw(Func<Vector2, Vector4> paint)
    {
        var pixels = new byte[Side * Side * 4];
        Parallel.For(0, Side * Side, i =>
        {
            var sum = Vector4.Zero;
            for (var part = 0; part < Finer * Finer; part++)
            {
                var fine = new Vector2(part % Finer + 0.5f, part / Finer + 0.5f) / Finer;
                sum += paint((new Vector2(i % Side, i / Side) + fine - new Vector2(Side / 2f)) / Unit);
            }

            sum = Vector4.Clamp(sum / (Finer * Finer), Vector4.Zero, Vector4.One) * 255;
            for (var channel = 0; channel < 4; channel++) pixels[i * 4 + channel] = (byte)(sum[channel] + 0.5f);
        });
        return pixels;
    }
}
