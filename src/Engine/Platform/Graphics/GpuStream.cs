using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Sends data that changes in every frame to the graphics card.</summary>
internal sealed unsafe class GpuStream<T> : IDisposable
    where T : unmanaged
{
    // The graphics card may still be reading the buffers of the previous frames.
    private readonly uint[] _buffers = new uint[3];
    private int _room;
    private int _next;

    /// <summary>Returns the buffer that contains the items.</summary>
    public uint Send(ReadOnlySpan<T> items)
    {
        var size = Unsafe.SizeOf<T>();
        if (_room < items.Length)
        {
            Dispose();
            _room = Math.Max(1024, items.Length * 2);
            for (var i = 0; i < _buffers.Length; i++) _buffers[i] = Rlgl.LoadVertexBuffer(null, _room * size, true);
        }

        var buffer = _buffers[_next++ % _buffers.Length];
        fixed (T* data = items) Rlgl.UpdateVertexBuffer(buffer, data, items.Length * size, 0);
        return buffer;
    }

    public void Dispose()
    {
        if (_room == 0) return;
        foreach (var buffer in _buffers) Rlgl.UnloadVertexBuffer(buffer);
        _room = 0;
    }
}
