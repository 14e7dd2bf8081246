namespace Quenvell.UI;

/// <summary>Shows the net income of a resource in large letters, and how much is made and used up.</summary>
public sealed class Income : SceneComponent
{
    private const double Least = 0.001;

    [Content] private readonly Label _net = null!;
    [Content] private readonly Label _gross = null!;

    /// <param name="net">Income per second after costs.</param>
    /// <param name="gross">All that is made per second.</param>
    public void Show(double net, double gross)
    {
        (_net.Text, _net.Colour) = ($"{(net > Least ? "+" : "")}{RateRow.Tell(net)}", RateRow.ColourOf(net, Least));
        _gross.Text = $"{RateRow.Tell(gross)} made, {RateRow.Tell(gross - net)} used";
    }
}
