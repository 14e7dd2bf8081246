using System.Runtime.InteropServices;

namespace Corvamere.Engine;

/// <summary>
/// A corner of a mesh. For lit solids, the last byte of the colour is the strength of its own glow, and the two texture coordinates are its exposure to the sky
/// and its gloss.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public record struct MeshVertex(Vector3 Position, Vector3 Normal, Vector2 Texture, uint Colour = 0xFFFFFFFF);
