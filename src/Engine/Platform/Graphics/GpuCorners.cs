using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Corners in the plane, from which a vertex shader makes shapes that cover the picture or a part of it.</summary>
internal sealed unsafe class GpuCorners : IDisposable
{
    private readonly uint _array = Rlgl.LoadVertexArray();
    private readonly uint _buffer;

    public GpuCorners(params ReadOnlySpan<Vector2> corners)
    {
        Count = corners.Length;
        Rlgl.EnableVertexArray(_array);
        fixed (Vector2* data = corners) _buffer = Rlgl.LoadVertexBuffer(data, corners.Length * sizeof(Vector2), false);
        Rlgl.SetVertexAttribute(0, 2, Rlgl.FLOAT, false, 0, 0);
        Rlgl.EnableVertexAttribute(0);
        Rlgl.DisableVertexArray();
    }

    public int Count { get; }

    public void Use() => Rlgl.EnableVertexArray(_array);

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_buffer);
    }
}
