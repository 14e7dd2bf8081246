namespace Quenvell.UI;

/// <summary>Shows how full a storage is: a percentage in a ring, and a mark once nothing more goes in.</summary>
public sealed class GenericStorageVisualizationController : SceneComponent
{
    private const float AlmostFull = 0.01f;

    [Content] private readonly QuarterRing _capacityFill = null!;
    [Content] private readonly Label _capacityText = null!;
    [Content] private readonly Widget _noSpaceBar = null!;

    private int _percentage = -1;

    /// <summary>The storage that it shows.</summary>
    public string UID { get; set; } = "";

    public void UpdateView(float ratio)
    {
        _capacityFill.Ratio = ratio;
        ShowCurrentCapacityNoSpace(MathF.Abs(ratio - 1) < AlmostFull);
        var percentage = (int)MathF.Floor(ratio * 100);
        if (percentage == _percentage) return;
        _percentage = percentage;
        _capacityText.Text = $"{percentage}%";
    }

    public void ShowCurrentCapacityNoSpace(bool isFull) => _noSpaceBar.Active = isFull;

    protected override void Created() => _noSpaceBar.Active = false;
}
