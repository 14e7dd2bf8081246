using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>
/// A corner of a mesh. For lit solids the colour's last byte is how much it glows by itself,
/// and the two texture coordinates are how open the place lies to the sky and how glossy it is.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public record struct MeshVertex(Vector3 Position, Vector3 Normal, Vector2 Texture, uint Colour = 0xFFFFFFFF);
