/*
 * Encodes a sound as a QOA file. Pack converts the samples to 16 bits and calls Write, which cuts
 * them into frames; Frame stores the state of the predictors and then one slice per channel in
 * turn. Slice moves the predictor of its channel on, so slices must be made in the order of time.
 */
using System.Buffers.Binary;

namespace Corvamere.Sounds;

/// <summary>
/// Compresses sounds to a fifth of their size. A ring is compressed twice in a row and the second result is kept, so that the loop doesn't click at its seam.
/// </summary>
internal sealed class QoaWriter
{
    private readonly short[][] _channels;
    /// <summary>
    /// One for each channel. They carry over from slice to slice, from frame to frame, and from one
    /// call of Write to the next.
    /// </summary>
    private readonly QoaPredictor[] _predictors;

    private QoaWriter(Sound sound)
    {
        _channels = [.. sound.Channels.Select(channel => channel.Select(ToShort).ToArray())];
        _predictors = [.. _channels.Select(_ => QoaPredictor.Fresh)];
    }

    public static byte[] Pack(Sound sound)
    {
        var writer = new QoaWriter(sound);
        // The bytes of this first pass are dropped, but the predictors keep what they learned up
        // to the ring's end. A reset inside Write would undo this.
        if (sound.IsRing) writer.Write();
        return writer.Write();
    }

    /// <summary>
    /// Clamps before the cast, since samples beyond 1 would not fit into 16 bits.
    /// </summary>
    private static short ToShort(float sample) => (short)Math.Clamp(Math.Round(sample * 32767), short.MinValue, short.MaxValue);

    private byte[] Write()
    {
        var length = _channels[0].Length;
        var file = new List<byte>();
        Span<byte> header = stackalloc byte[QoaFormat.FileHeader];
        BinaryPrimitives.WriteUInt32BigEndian(header, QoaFormat.Magic);
        BinaryPrimitives.WriteUInt32BigEndian(header[4..], (uint)length);
        file.AddRange(header);
        for (var at = 0; at < length; at += QoaFormat.FrameSamples) file.AddRange(Frame(at, Math.Min(QoaFormat.FrameSamples, length - at)));
        return [.. file];
    }

    private byte[] Frame(int start, int samples)
    {
        var frame = new byte[QoaFormat.FrameSize(_channels.Length, samples)];
        frame[0] = (byte)_channels.Length;
        frame[1] = Sound.Rate >> 16;
        BinaryPrimitives.WriteUInt16BigEndian(frame.AsSpan(2), Sound.Rate & 0xffff);
        BinaryPrimitives.WriteUInt16BigEndian(frame.AsSpan(4), (ushort)samples);
        // A full stereo frame has 8 + 2 * (16 + 256 * 8) = 4136 bytes, well within 16 bits.
        BinaryPrimitives.WriteUInt16BigEndian(frame.AsSpan(6), (ushort)frame.Length);
        var to = QoaFormat.FrameHeader;
        // The states must be written before the slices below change them, because the reader
        // starts the frame from them.
        foreach (var predictor in _predictors)
        {
            predictor.Write(frame.AsSpan(to));
            to += QoaFormat.PredictorSize;
        }

        for (var at = start; at < start + samples; at += QoaFormat.SliceSamples)
        {
            for (var c = 0; c < _channels.Length; c++)
            {
                var slice = _channels[c].AsSpan(at, Math.Min(QoaFormat.SliceSamples, start + samples - at));
                BinaryPrimitives.WriteUInt64BigEndian(frame.AsSpan(to), Slice(slice, ref _predictors[c]));
                to += QoaFormat.SliceSize;
            }
        }

        return frame;
    }

    /// <summary>Tries all scales and keeps the one with the smallest error.</summary>
    private static ulong Slice(ReadOnlySpan<short> samples, ref QoaPredictor predictor)
    {
        var best = 0UL;
        var bestError = long.MaxValue;
        var bestPredictor = predictor;
        for (var scale = 0; scale < QoaFormat.Scales; scale++)
        {
            // Each scale starts from a copy of the same state, so a failed try leaves no trace.
            var tried = predictor;
            var misses = QoaFormat.MissTable[scale];
            var slice = (ulong)scale;
            var error = 0L;
            foreach (var sample in samples)
            {
                var guess = tried.Guess;
                var nearest = Nearest(misses, sample - guess);
                var heard = Math.Clamp(guess + misses[nearest], short.MinValue, short.MaxValue);
                tried.Learn(heard, misses[nearest]);
                slice = slice << 3 | (uint)nearest;
                error += (long)(sample - heard) * (sample - heard) + tried.Strain;
                // The error can only grow, so this scale has lost. Its unfinished slice is never
                // kept, because the test below asks for a smaller error.
                if (error >= bestError) break;
            }

            if (error < bestError) (best, bestError, bestPredictor) = (slice, error, tried);
        }

        predictor = bestPredictor;
        // Moves a short last slice up, so that the scale still lands in the top 4 bits. With 4
        // samples the shift is 48 bits.
        return best << 3 * (QoaFormat.SliceSamples - samples.Length);
    }

    /// <summary>The table contains each size twice, first positive and then negative.</summary>
    private static int Nearest(int[] misses, int miss)
    {
        // Compares twice the size with the sum of two neighbours, which puts the border halfway
        // between them without fractions. With 1, -1, 3, -3, 5, -5, 7, -7 a miss of -4 passes 1 +
        // 3 but not 3 + 5, and so yields index 3, which is -3.
        var size = Math.Abs(miss);
        var below = miss < 0 ? 1 : 0;
        var nearest = 0;
        while (nearest < QoaFormat.Misses - 2 && 2 * size > misses[nearest] + misses[nearest + 2]) nearest += 2;
        return nearest + below;
    }
}
