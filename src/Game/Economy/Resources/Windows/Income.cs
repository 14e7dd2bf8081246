namespace Quenvell.UI;

/// <summary>What comes in of a resource, large, and what that would be if nothing were used up.</summary>
public sealed class Income : SceneComponent
{
    [Content] private readonly Label _net = null!;
    [Content] private readonly Label _gross = null!;

    public void Show(double net, double gross, RateUnit unit)
    {
        RateRow.Show(_net, net, unit);
        _gross.Text = $"{unit.Tell(gross)} before costs";
    }
}
