namespace Corvamere.Engine;

/// <summary>
/// Knows what a figure is doing. Whoever draws the figure asks how far it is and makes the pose of it,
/// from recorded movements or by a formula.
/// </summary>
public sealed class Animator
{
    private readonly List<AnimationLayer> _layers = [];

    public Animator() => Base = AddLayer();

    public AnimationParameters Parameters { get; } = new();

    /// <summary>The layer that every figure has.</summary>
    public AnimationLayer Base { get; }

    public AnimationLayer AddLayer()
    {
        var layer = new AnimationLayer(Parameters);
        _layers.Add(layer);
        return layer;
    }

    /// <summary>Back to how it was made, with all it was told forgotten.</summary>
    public void Reset()
    {
        Parameters.Clear();
        foreach (var layer in _layers) layer.Reset();
    }

    /// <summary>Once a tick, with its game seconds.</summary>
    public void Tick(float seconds)
    {
        foreach (var layer in _layers) layer.Tick(seconds);
    }
}
