namespace Quenvell.UI;

/// <summary>Shrinks a row if it is too narrow for its content, such as the prices on a button.</summary>
public sealed class ShrinksToFit : WidgetComponent
{
    /// <summary>Free space to keep on both sides.</summary>
    public float Room { get; set; } = 12;

    protected override void LateUpdated()
    {
        var row = Widget;
        var left = float.MaxValue;
        var right = 0f;
        foreach (var child in row.Children)
        {
            if (child is not Widget { Active: true } widget) continue;
            (left, right) = (Math.Min(left, widget.Box.X), Math.Max(right, widget.Box.Right));
        }

        row.Scale = new Vector3(right > left ? Math.Min(1, (row.Area.Width - 2 * Room) / (right - left)) : 1);
    }
}
