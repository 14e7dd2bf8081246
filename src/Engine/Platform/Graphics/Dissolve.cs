namespace Corvamere.Engine;

/// <summary>Fades from the last picture of one view to the first pictures of the next.</summary>
internal sealed class Dissolve : IDisposable
{
    private const float Seconds = 0.35f;

    private GpuTarget? _before;
    private double _start = double.NegativeInfinity;

    /// <summary>Takes over the last picture if the view has changed since the last call.</summary>
    /// <param name="last">The last picture. Null afterwards if it was taken.</param>
    /// <param name="changed">Game time in seconds at which the view has changed.</param>
    public void Begin(ref GpuTarget? last, double changed)
    {
        if (changed == _start) return;
        _before?.Dispose();
        (_before, _start) = (last, changed);
        last = null;
    }

    /// <summary>Draws the fading picture over the current one.</summary>
    public void Draw(PostProcess post, GpuTarget scene, double time)
    {
        if (_before is null) return;
        var part = (float)(time - _start) / Seconds;
        if (part < 1) post.Lay(_before, scene, 1 - Ease.Smooth.At(Math.Max(0, part)));
        else Dispose();
    }

    public void Dispose()
    {
        _before?.Dispose();
        _before = null;
    }
}
