namespace Quenvell.UI;

/// <summary>Knows where the labels of stars are in the view of a sector, so that other labels can make room for them.</summary>
public sealed class StarNames(CameraManager camera)
{
    private readonly List<Widget> _labels = [];

    /// <summary>The label of the star under the pointer, or null.</summary>
    internal SimplifiedSolarSystemDiegeticController? Pointed { get; set; }

    /// <summary>The star whose label says that the player is led there, or null.</summary>
    internal Vector3? Goal { get; set; }

    internal void Add(Widget label)
    {
        _labels.Add(label);
        label.Lifetime.Ending += () => _labels.Remove(label);
    }

    /// <summary>Whether the labels are the map that the player reads from far away.</summary>
    internal bool AreMap => camera.IsFarAway;

    /// <summary>Adds the areas of all visible labels, each enlarged by the gap on every side.</summary>
    internal void AddTo(List<Box> taken, float gap)
    {
        foreach (var label in _labels)
        {
            if (label.IsVisible && label.ScreenBox is { Width: > 0, Height: > 0 } box) taken.Add(box.Inset(-gap));
        }
    }
}
