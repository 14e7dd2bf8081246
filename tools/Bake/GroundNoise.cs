/*
 * Bakes a square texture of gradient noise whose opposite edges fit together. Make fills the rows
 * in parallel and sums octaves of Gradient for each pixel, and Gradient blends slopes whose
 * directions come from Hash. Nothing random is involved, so each run gives the same noise.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Corvamere.Engine;

namespace Corvamere.Bake;

/// <summary>Noise that repeats without a seam. Red and blue contain smooth noise, green contains ridges.</summary>
internal static class GroundNoise
{
    private const int Size = 512;
    private const int Octaves = 5;

    public static Texture Make()
    {
        var pixels = new Half[Size * Size * 4];
        // Rows can run at the same time because each writes only its own part of the array.
        Parallel.For(0, Size, y =>
        {
            for (var x = 0; x < Size; x++)
            {
                var at = new Vector2(x, y) / Size;
                var first = 0f;
                var second = 0f;
                var ridges = 0f;
                var part = 0.5f;
                var cells = 4;
                // The weights 0.5, 0.25 and so on add up to 0.96875, while the cells go from 4 to
                // 64 across, the finest being 8 pixels wide. The seeds 0-4, 20-24 and 40-44 never
                // meet, which keeps the three sums independent.
                for (var octave = 0; octave < Octaves; octave++)
                {
                    first += part * Gradient(at, cells, octave);
                    second += part * Gradient(at, cells, octave + 20);
                    // Highest where the noise crosses zero, which draws thin crests.
                    var ridge = 1 - MathF.Abs(Gradient(at, cells, octave + 40)) * 2.2f;
                    ridges += part * ridge * ridge;
                    (part, cells) = (part / 2, cells * 2);
                }

                var pixel = pixels.AsSpan((y * Size + x) * 4, 4);
                pixel[0] = Half(0.5f + first * 1.25f);
                pixel[1] = Half(ridges);
                pixel[2] = Half(0.5f + second * 1.25f);
                pixel[3] = System.Half.One;
            }
        });
        return new Texture(Size, Size, TextureFormat.Rgba16Float, MemoryMarshal.AsBytes(pixels.AsSpan()).ToArray());

        static Half Half(float value) => (Half)Math.Clamp(value, 0, 1);
    }

    private static float Gradient(Vector2 at, int cells, int seed)
    {
        // The position is never negative, so the cast to int rounds down.
        var place = at * cells;
        var (x, y) = ((int)place.X, (int)place.Y);
        var (u, v) = (place.X - x, place.Y - y);
        var upper = float.Lerp(Slope(x, y, u, v), Slope(x + 1, y, u - 1, v), Ease(u));
        var lower = float.Lerp(Slope(x, y + 1, u, v - 1), Slope(x + 1, y + 1, u - 1, v - 1), Ease(u));
        return float.Lerp(upper, lower, Ease(v));

        float Slope(int cellX, int cellY, float dx, float dy)
        {
            // The remainder makes the last cell share its corners with cell 0. This is what hides
            // the seam.
            var turn = Hash(cellX % cells, cellY % cells, seed) * MathF.Tau;
            return MathF.Cos(turn) * dx + MathF.Sin(turn) * dy;
        }
    }

    /// <summary>
    /// Its slope is 0 at both 0 and 1, so cells join without creases.
    /// </summary>
    private static float Ease(float x) => x * x * x * (x * (x * 6 - 15) + 10);

    private static float Hash(int x, int y, int seed)
    {
        var h = unchecked((uint)(x * 374761393 + y * 668265263 + seed * 1274126177));
        h = unchecked((h ^ h >> 13) * 1274126177u);
        // Keeps 24 bits, which a float holds exactly, so the result stays below 1.
        return ((h ^ h >> 16) & 0xFFFFFF) / 16777216f;
    }
}
