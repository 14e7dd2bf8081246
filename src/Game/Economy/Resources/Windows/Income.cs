namespace Quenvell.UI;

/// <summary>What comes in of a resource each second, large, and what that would be if nothing were used up.</summary>
public sealed class Income : SceneComponent
{
    [Content] private readonly Label _net = null!;
    [Content] private readonly Label _gross = null!;

    public void Show(double net, double gross)
    {
        RateRow.Show(_net, net);
        _gross.Text = $"{NumberUtils.ToShortScale(gross)}/s before costs";
    }
}
