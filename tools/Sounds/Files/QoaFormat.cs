namespace Corvamere.Sounds;

/// <summary>
/// The "Quite OK Audio" format, as described on qoaformat.org: frames of 256 slices per channel, and slices of 20 samples in 64 bits. A slice stores one of
/// sixteen scales, and 3 bits for the prediction error of each sample.
/// </summary>
internal static class QoaFormat
{
    public const uint Magic = 0x716f6166; // "qoaf"
    public const int FileHeader = 8, FrameHeader = 8, PredictorSize = 16, SliceSize = 8;
    public const int SliceSamples = 20, FrameSlices = 256, FrameSamples = SliceSamples * FrameSlices;
    public const int Scales = 16, Misses = 8;

    private static readonly double[] Steps = [0.75, -0.75, 2.5, -2.5, 4.5, -4.5, 7, -7];

    /// <summary>The prediction errors that a slice can store, for each scale.</summary>
    public static int[][] MissTable { get; } = [.. Enumerable.Range(1, Scales).Select(scale =>
        Steps.Select(step => (int)Math.Round(Math.Round(Math.Pow(scale, 2.75)) * step, MidpointRounding.AwayFromZero)).ToArray())];

    public static int FrameSize(int channels, int samples) =>
        FrameHeader + channels * (PredictorSize + SliceSize * ((samples + SliceSamples - 1) / SliceSamples));
}
