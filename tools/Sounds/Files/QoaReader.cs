/*
 * Decodes a QOA file into samples by repeating the predictions that the writer made. Unpack walks
 * through the frames, ReadFrame restores one predictor per channel and deals out the slices, and
 * ReadSlice adds each stored miss to the guess. The predictor must learn the same clamped values
 * as in the writer, or the two drift apart.
 */
using System.Buffers.Binary;

namespace Corvamere.Sounds;

/// <summary>Reads the files of <see cref="QoaWriter"/>, so that the measured sound is the one that the player hears.</summary>
internal static class QoaReader
{
    public static Sound Unpack(byte[] file)
    {
        if (BinaryPrimitives.ReadUInt32BigEndian(file) != QoaFormat.Magic) throw new InvalidDataException("This is no QOA file.");
        var length = (int)BinaryPrimitives.ReadUInt32BigEndian(file.AsSpan(4));
        // The byte after the file header is the first one of the first frame, which holds the
        // number of channels.
        var channels = Enumerable.Range(0, file[QoaFormat.FileHeader]).Select(_ => new float[length]).ToArray();
        var from = QoaFormat.FileHeader;
        for (var at = 0; at < length; at += QoaFormat.FrameSamples)
        {
            var samples = Math.Min(QoaFormat.FrameSamples, length - at);
            ReadFrame(file.AsSpan(from), channels, at, samples);
            // The size is computed, not read. Of 6000 samples the first frame takes 5120, and the
            // last one 880 in 44 slices per channel.
            from += QoaFormat.FrameSize(channels.Length, samples);
        }

        return new Sound(channels);
    }

    private static void ReadFrame(ReadOnlySpan<byte> frame, float[][] channels, int start, int samples)
    {
        var from = QoaFormat.FrameHeader;
        var predictors = new QoaPredictor[channels.Length];
        foreach (ref var predictor in predictors.AsSpan())
        {
            predictor = QoaPredictor.Read(frame[from..]);
            from += QoaFormat.PredictorSize;
        }

        // Slices of the channels alternate, so the channel loop must be the inner one.
        for (var at = start; at < start + samples; at += QoaFormat.SliceSamples)
        {
            for (var c = 0; c < channels.Length; c++)
            {
                var slice = BinaryPrimitives.ReadUInt64BigEndian(frame[from..]);
                ReadSlice(slice, channels[c].AsSpan(at, Math.Min(QoaFormat.SliceSamples, start + samples - at)), ref predictors[c]);
                from += QoaFormat.SliceSize;
            }
        }
    }

    private static void ReadSlice(ulong slice, Span<float> samples, ref QoaPredictor predictor)
    {
        var misses = QoaFormat.MissTable[slice >> 60];
        for (var i = 0; i < samples.Length; i++)
        {
            // The top 4 bits hold the scale. The first miss lies at bits 57 to 59, and the
            // twentieth at bits 0 to 2.
            var miss = misses[slice >> 57 - 3 * i & 7];
            var heard = Math.Clamp(predictor.Guess + miss, short.MinValue, short.MaxValue);
            predictor.Learn(heard, miss);
            samples[i] = heard / 32767f;
        }
    }
}
