namespace Quenvell.UI;

/// <summary>Makes its widget as high as the parent, and keeps the original proportions.</summary>
public sealed class UIMatchSizeWithParent : WidgetComponent
{
    private Vector2 _originalSize;

    protected override void Created() => _originalSize = Widget.Size;

    protected override void Updated()
    {
        if (Object.Parent is Widget { Box.Height: > 0 and var height }) Widget.Size = _originalSize * (height / _originalSize.Y);
    }
}
