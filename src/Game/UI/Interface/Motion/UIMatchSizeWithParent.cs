namespace Quenvell.UI;

/// <summary>Makes its widget as high as the parent, and keeps the original proportions.</summary>
public sealed class UIMatchSizeWithParent : SceneComponent
{
    private Vector2 _originalSize;

    protected override void Created() => _originalSize = ((Widget)Object).Size;

    protected override void Updated()
    {
        if (Object.Parent is Widget { Box.Height: > 0 and var height }) ((Widget)Object).Size = _originalSize * (height / _originalSize.Y);
    }
}
