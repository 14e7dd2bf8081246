namespace Quenvell.UI;

public sealed class GravitonDetailWindowController : SceneComponent, IOpenedBy<GravitonOpenWindowSignal>
{
    [Content] private readonly GravitonUpgrades _rows = null!;

    [Service] private readonly GravitonManager _gravitons = null!;

    public void Open(GravitonOpenWindowSignal signal)
    {
        if (_gravitons.GetGravitonDataByGUID(signal.GravitonUID) is { } graviton) _rows.Show(graviton);
    }
}
