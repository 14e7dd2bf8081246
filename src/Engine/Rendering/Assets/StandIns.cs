/*
 * Offers one shared texture and one shared mesh, but builds a new material for each call, named
 * after the key that failed.
 */
namespace Corvamere.Engine;

/// <summary>Simple assets that replace those that can't be read.</summary>
internal static class StandIns
{
    public static readonly Texture Texture = new(1, 1, TextureFormat.Rgba8, [128, 128, 128, 255]);

    /// <summary>A small octahedron.</summary>
    public static readonly Mesh Mesh = new(
        [Corner(5, 0, 0), Corner(-5, 0, 0), Corner(0, 5, 0), Corner(0, -5, 0), Corner(0, 0, 5), Corner(0, 0, -5)],
        [2, 4, 0, 2, 1, 4, 2, 5, 1, 2, 0, 5, 3, 0, 4, 3, 4, 1, 3, 1, 5, 3, 5, 0]);

    public static Material Material(string key) => new()
    {
        Name = key,
        VertexShader = "Rendering/Sprite.vert",
        FragmentShader = "Rendering/StandIn.frag",
        Pass = RenderPass.Sprites,
    };

    /// <summary>
    /// The normal is the position scaled to length 1, so (5, 0, 0) gets (1, 0, 0). The origin has
    /// no such direction.
    /// </summary>
    private static MeshVertex Corner(float x, float y, float z) =>
        new(new Vector3(x, y, z), Vector3.Normalize(new Vector3(x, y, z)), Vector2.One, 0x00A0A0A0);
}
