namespace Corvamere.Sounds;

/// <summary>
/// Predicts the next sample of a channel from the last four, and learns from each error. Reader and writer predict in the same way, so that only the errors are
/// stored.
/// </summary>
internal struct QoaPredictor
{
    private int _s0, _s1, _s2, _s3;
    private int _w0, _w1, _w2, _w3;

    /// <summary>The state at the start of a sound. It continues the line through the last two samples.</summary>
    public static QoaPredictor Fresh => new() { _w2 = -(1 << 13), _w3 = 1 << 14 };

    public readonly int Guess => (_s0 * _w0 + _s1 * _w1 + _s2 * _w2 + _s3 * _w3) >> 13;

    /// <summary>Penalty for large weights. The file stores weights in 16 bits, and large ones make the predictions unstable.</summary>
    public readonly long Strain
    {
        get
        {
            var size = (((long)_w0 * _w0 + (long)_w1 * _w1 + (long)_w2 * _w2 + (long)_w3 * _w3) >> 18) - 2303;
            return size <= 0 ? 0 : size * size;
        }
    }

    public void Learn(int sample, int miss)
    {
        var step = miss >> 4;
        _w0 += _s0 < 0 ? -step : step;
        _w1 += _s1 < 0 ? -step : step;
        _w2 += _s2 < 0 ? -step : step;
        _w3 += _s3 < 0 ? -step : step;
        _s0 = _s1;
        _s1 = _s2;
        _s2 = _s3;
        _s3 = sample;
    }

    public readonly void Write(Span<byte> to)
    {
        ReadOnlySpan<int> values = [_s0, _s1, _s2, _s3, _w0, _w1, _w2, _w3];
        for (var i = 0; i < values.Length; i++) System.Buffers.Binary.BinaryPrimitives.WriteInt16BigEndian(to[(2 * i)..], (short)values[i]);
    }

    public static QoaPredictor Read(ReadOnlySpan<byte> from)
    {
        Span<int> v = stackalloc int[8];
        for (var i = 0; i < v.Length; i++) v[i] = System.Buffers.Binary.BinaryPrimitives.ReadInt16BigEndian(from[(2 * i)..]);
        return new() { _s0 = v[0], _s1 = v[1], _s2 = v[2], _s3 = v[3], _w0 = v[4], _w1 = v[5], _w2 = v[6], _w3 = v[7] };
    }
}
