namespace Quenvell.UI;

/// <summary>Shows how full a storage is, as a percentage in a ring. A full storage has a different ring.</summary>
public sealed class GenericStorageVisualizationController : SceneComponent
{
    private const float AlmostFull = 0.01f;

    [Content] private readonly QuarterRing _currentCapacityFill = null!;
    [Content] private readonly Label _currentCapacityText = null!;
    [Content] private readonly Widget _currentCapacityNoSpaceBar = null!;

    private int _percentage = -1;

    public void UpdateView(float ratio) => UpdateView(ratio, MathF.Abs(ratio - 1) < AlmostFull);

    public void UpdateView(float ratio, bool isFull)
    {
        _currentCapacityFill.Ratio = ratio;
        ShowCurrentCapacityNoSpace(isFull);
        // In single precision, 0.53 is slightly too small.
        var percentage = (int)MathF.Floor(ratio * 100 + 0.0001f);
        if (percentage == _percentage) return;
        _percentage = percentage;
        _currentCapacityText.Text = $"{percentage}%";
    }

    public void ShowCurrentCapacityNoSpace(bool isFull) => _currentCapacityNoSpaceBar.Active = isFull;

    protected override void Created() => ShowCurrentCapacityNoSpace(isFull: false);
}
