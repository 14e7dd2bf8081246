using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Corvamere.Engine;

/// <summary>Carries all instances of a picture to the graphics card at once.</summary>
internal sealed unsafe class InstanceStream : IDisposable
{
    // The card may still read what the last pictures left.
    private readonly uint[] _buffers = new uint[3];
    private Instance[] _all = new Instance[4096];
    private int _room;
    private int _next;

    public int Count { get; private set; }

    public void Clear() => Count = 0;

    /// <summary>Returns the place of the first one.</summary>
    public int Add(ReadOnlySpan<Instance> instances)
    {
        var place = Count;
        Count += instances.Length;
        if (Count > _all.Length) Array.Resize(ref _all, Math.Max(Count, _all.Length * 2));
        instances.CopyTo(_all.AsSpan(place));
        return place;
    }

    /// <summary>Sends them and returns the buffer that holds them.</summary>
    public uint Send()
    {
        var size = Unsafe.SizeOf<Instance>();
        fixed (Instance* all = _all)
        {
            if (_room < _all.Length)
            {
                Dispose();
                _room = _all.Length;
                for (var i = 0; i < _buffers.Length; i++) _buffers[i] = Rlgl.LoadVertexBuffer(null, _room * size, true);
            }

            var buffer = _buffers[_next++ % _buffers.Length];
            Rlgl.UpdateVertexBuffer(buffer, all, Count * size, 0);
            return buffer;
        }
    }

    public void Dispose()
    {
        if (_room == 0) return;
        foreach (var buffer in _buffers) Rlgl.UnloadVertexBuffer(buffer);
        _room = 0;
    }
}
