/*
 * Turns font glyphs and sign shapes into tiles that hold a distance to the outline in each byte.
 * Draw lets raylib raster a font at four times the final size; Shrink measures distances on that
 * fine picture and averages them down. Signs need no raster: DrawSign asks the shape function at
 * pixel centres. Both ways end in Stored and use the same margin, so their tiles can be read on
 * one scale.
 */
using System.Numerics;
using Corvamere.Engine;
using Raylib_cs;

namespace Corvamere.Tools;

/// <summary>Draws letters large and keeps their distances small, which is sharper than what a library's own fields give.</summary>
internal static unsafe class Letters
{
    /// <summary>
    /// Stored fades out at half of Reach from an outline, so this border, in final pixels, gives
    /// the fade room inside the tile.
    /// </summary>
    private const int Margin = (int)Engine.Atlas.Reach / 2;
    /// <summary>
    /// Shrink reads fine pixels 1 and 2 of a block, which are its middle only while this is 4.
    /// </summary>
    private const int Finer = 4;

    private const string Beyond = "–—‘’“”•…−≤≥≈≠∞√∆Ω€™′″⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻₀₁₂₃₄₅₆₇₈₉";

    /// <summary>Latin with its accents, Greek, and what formulas and sentences need.</summary>
    private static readonly char[] Known =
        [.. Range(0x20, 0x7E), .. Range(0xA1, 0x17F), .. Range(0x391, 0x3C9), .. Beyond.Where(letter => letter > 0x3C9 && Fonts.Medium.Has(letter))];

    public static void Draw(Sheet sheet, bool isBold)
    {
        var font = isBold ? Fonts.Bold : Fonts.Medium;
        var letters = Known.Where(font.Has).ToArray();
        var data = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "fonts", isBold ? "Roboto-Bold.ttf" : "Roboto-Medium.ttf"));
        var size = (int)Engine.Atlas.LetterSize * Finer;
        var codes = letters.Select(letter => (int)letter).ToArray();
        GlyphInfo* glyphs;
        fixed (byte* file = data) fixed (int* wanted = codes) glyphs = Raylib.LoadFontData(file, data.Length, size, wanted, codes.Length, FontType.Default);

        var tiles = new Tile[letters.Length];
        // Each task writes only its own slot. The sheet is filled afterwards on one thread,
        // because placing a tile moves the sheet's cursor.
        Parallel.For(0, letters.Length, i => tiles[i] = Shrink(glyphs[i].Image));
        for (var i = 0; i < letters.Length; i++)
        {
            if (letters[i] == ' ') continue;
            // Raylib counts OffsetY from the top of the line; taking off the ascent makes it
            // relative to the baseline.
            var foot = MathF.Round(font.Ascent * size);
            sheet.AddLetter(letters[i], isBold, tiles[i], new Vector2(glyphs[i].OffsetX, glyphs[i].OffsetY - foot) / Finer - new Vector2(Margin));
        }

        if (!font.Has(Fonts.Arrow)) AddArrow(sheet, isBold);
    }

    /// <summary>Signs are distance functions on a square from -1 to 1, y down.</summary>
    public static Tile DrawSign(Func<Vector2, float> shape) => DrawSign(shape, Engine.Atlas.SignSize / 2);

    private static Tile DrawSign(Func<Vector2, float> shape, float unit)
    {
        var side = (int)(unit * 2) + 2 * Margin;
        var pixels = new byte[side * side];
        for (var i = 0; i < pixels.Length; i++)
        {
            var point = new Vector2(i % side + 0.5f, i / side + 0.5f) - new Vector2(side / 2f);
            // Shapes are negative inside but Stored wants positive, hence the minus. The factor
            // turns the distance into pixels: -0.1 at a unit of 16 is 1.6 pixels inside.
            pixels[i] = Stored(-shape(point / unit) * unit);
        }

        return new Tile(side, side, pixels);
    }

    private static void AddArrow(Sheet sheet, bool isBold)
    {
        const float unit = 16;
        var tile = DrawSign(Signs.All["arrow"], unit);
        var middle = -Fonts.Capitals * Engine.Atlas.LetterSize / 2;
        var width = Fonts.Advance(Fonts.Arrow, isBold) * Engine.Atlas.LetterSize;
        sheet.AddLetter(Fonts.Arrow, isBold, tile, new Vector2((width - tile.Width) / 2, middle - tile.Height / 2f));
    }

    private static Tile Shrink(Raylib_cs.Image image)
    {
        // Rounds up, so 41 fine pixels get 11 coarse ones plus the margins.
        var (width, height) = ((image.Width + Finer - 1) / Finer + 2 * Margin, (image.Height + Finer - 1) / Finer + 2 * Margin);
        var (fineWidth, fineHeight) = (width * Finer, height * Finer);
        var inside = new bool[fineWidth * fineHeight];
        for (var y = 0; y < image.Height; y++)
        {
            for (var x = 0; x < image.Width; x++)
                inside[(y + Margin * Finer) * fineWidth + x + Margin * Finer] = ((byte*)image.Data)[y * image.Width + x] > 127;
        }

        var distances = DistanceField.Of(inside, fineWidth, fineHeight);
        var pixels = new byte[width * height];
        for (var i = 0; i < pixels.Length; i++)
        {
            // The four fine pixels around the middle of the coarse one.
            var first = (i / width * Finer + 1) * fineWidth + i % width * Finer + 1;
            pixels[i] = Stored((distances[first] + distances[first + 1] + distances[first + fineWidth] + distances[first + fineWidth + 1]) / 4 / Finer);
        }

        return new Tile(width, height, pixels);
    }

    /// <summary>
    /// The outline itself gives 127, half of Reach inside gives 255, and as far outside gives 0.
    /// </summary>
    private static byte Stored(float distance) => (byte)Math.Clamp((0.5f + distance / Engine.Atlas.Reach) * 255, 0, 255);

    private static IEnumerable<char> Range(int first, int last) => Enumerable.Range(first, last - first + 1).Select(code => (char)code);
}
