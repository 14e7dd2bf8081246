/*
 * Builds a sphere as a grid of rings from pole to pole; vertices and indices are generated
 * separately and must agree on the row length of meridians + 1.
 */
namespace Quenvell.Utils;

/// <summary>Creates simple meshes.</summary>
public static class MeshGenerationUtils
{
    /// <summary>Creates a sphere. Invalid parameters are logged and give an empty mesh.</summary>
    public static Mesh GenerateUVSphereMesh(int latitudeSlices, int longitudeSlices, float radius, ILogger logger)
    {
        if (latitudeSlices < 2 || longitudeSlices < 3 || radius <= 0)
        {
            logger.LogError("Invalid parameters for sphere generation.");
            return new Mesh([], []);
        }

        return new Mesh([.. SphereVertices(latitudeSlices, longitudeSlices, radius)], [.. SphereIndices(latitudeSlices, longitudeSlices)]);
    }

    private static IEnumerable<MeshVertex> SphereVertices(int rings, int meridians, float radius)
    {
        for (var i = 0; i <= rings; i++)
        {
            var (ringSin, ringCos) = MathF.SinCos(i * MathF.PI / rings);
            // The last vertex of a ring repeats the position of the first, but with texture
            // coordinate 1 instead of 0, so the texture doesn't run backwards at the seam.
            for (var j = 0; j <= meridians; j++)
            {
                var (sin, cos) = MathF.SinCos(j * MathF.Tau / meridians);
                var normal = new Vector3(ringSin * cos, ringCos, ringSin * sin);
                yield return new MeshVertex(normal * radius, normal, new Vector2((float)j / meridians, (float)i / rings));
            }
        }
    }

    private static IEnumerable<ushort> SphereIndices(int rings, int meridians)
    {
        for (var i = 0; i < rings; i++)
        {
            for (var j = 0; j < meridians; j++)
            {
                // With 4 meridians a row has 5 vertices, so i = 1 and j = 2 give 7 here and 12
                // below.
                var here = i * (meridians + 1) + j;
                var below = here + meridians + 1;
                int[] corners = [here, below, here + 1, here + 1, below, below + 1];
                // Throws when an index exceeds 65535, instead of wrapping to a wrong vertex.
                foreach (var index in corners) yield return checked((ushort)index);
            }
        }
    }
}
