/*
 * Computes a signed distance for each pixel from two squared distance fields, one towards the
 * outside pixels and one towards the inside pixels. Of prepares both, Spread runs SpreadLine over
 * the columns and then over the rows of their result, and Of subtracts the roots.
 */
namespace Corvamere.Tools;

/// <summary>Turns a black and white picture into distances to its outline.</summary>
internal static class DistanceField
{
    /// <summary>
    /// Two of these subtract to 0 in Crossing, where infinities would give NaN.
    /// </summary>
    private const float Far = 1e10f;

    /// <summary>Distances in pixels, positive inside.</summary>
    public static float[] Of(bool[] inside, int width, int height)
    {
        var (toOutline, toInside) = (new float[inside.Length], new float[inside.Length]);
        for (var i = 0; i < inside.Length; i++) (toInside[i], toOutline[i]) = inside[i] ? (0f, Far) : (Far, 0f);
        Spread(toInside, width, height);
        Spread(toOutline, width, height);
        var distances = new float[inside.Length];
        // The outline runs halfway between pixel centres: an inside pixel beside an outside one
        // gets 1 - 0 - 0.5 = 0.5, and its neighbour gets 0 - 1 + 0.5 = -0.5.
        for (var i = 0; i < inside.Length; i++) distances[i] = MathF.Sqrt(toOutline[i]) - MathF.Sqrt(toInside[i]) + (inside[i] ? -0.5f : 0.5f);
        return distances;
    }

    /// <summary>
    /// Replaces each value by the squared distance to the nearest zero: columns first, then rows, with the parabolas of Felzenszwalb and Huttenlocher.
    /// </summary>
    private static void Spread(float[] field, int width, int height)
    {
        var longest = Math.Max(width, height);
        var line = new float[longest];
        var vertices = new int[longest];
        var bounds = new float[longest + 1];
        for (var x = 0; x < width; x++) SpreadLine(field, x, width, height, line, vertices, bounds);
        for (var y = 0; y < height; y++) SpreadLine(field, y * width, 1, width, line, vertices, bounds);
    }

    private static void SpreadLine(float[] field, int first, int step, int length, float[] line, int[] vertices, float[] bounds)
    {
        // The line is copied because the results overwrite the same cells of the field.
        for (var i = 0; i < length; i++) line[i] = field[first + i * step];
        var last = 0;
        vertices[0] = 0;
        bounds[0] = float.NegativeInfinity;
        bounds[1] = float.PositiveInfinity;
        for (var at = 1; at < length; at++)
        {
            // The position where two parabolas meet: with height 0 at 0 and height 4 at 2 it is (4
            // + 4) / 2 / 2 = 2. If that is not beyond the start of the last parabola's range, the
            // last one is nowhere lowest and is dropped.
            float Crossing(int vertex) => (line[at] - line[vertex] + (float)at * at - (float)vertex * vertex) / (at - vertex) / 2;
            while (last > 0 && Crossing(vertices[last]) <= bounds[last]) last--;
            var start = Crossing(vertices[last]);
            last++;
            vertices[last] = at;
            bounds[last] = start;
            bounds[last + 1] = float.PositiveInfinity;
        }

        // The parabola index only moves forward, and the infinite last bound stops the search.
        for (int at = 0, parabola = 0; at < length; at++)
        {
            while (bounds[parabola + 1] < at) parabola++;
            var vertex = vertices[parabola];
            field[first + at * step] = line[vertex] + (float)(at - vertex) * (at - vertex);
        }
    }
}
