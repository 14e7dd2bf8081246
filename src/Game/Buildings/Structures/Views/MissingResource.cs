/*
 * Shows one resource icon with an amount that glides to its new value. Show sets the target, and
 * Updated moves the number towards it and rewrites the label.
 */
namespace Quenvell.UI;

/// <summary>Shows how much of a resource a building site still needs. The number counts down after a delivery.</summary>
public sealed class MissingResource : SceneComponent
{
    private const float SecondsToCount = 1;

    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _text = null!;

    [Service] private readonly GameTime _time = null!;

    private Glide _shown;
    private int _amount;
    private double _told = -1;
    private bool _writesOut;

    public void Show(ResourceTypeEnum resource, int amount, bool writesOut)
    {
        _writesOut = writesOut;
        // Without this reset, the number would count from the amount of the previous resource.
        if (resource != _icon.Resource) _shown = default;
        (_icon.Resource, _amount) = (resource, amount);
        Updated();
    }

    protected override void Updated()
    {
        var shown = Math.Round(_shown.Towards(_amount, _time.Elapsed, SecondsToCount, Ease.Linear));
        // The text is rebuilt only when the rounded number changes. Starting at -1 lets a first 0
        // be written too.
        if (shown == _told) return;
        _told = shown;
        _text.Text = _writesOut ? $"{shown}" : NumberUtils.ToShortScale(shown);
    }
}
