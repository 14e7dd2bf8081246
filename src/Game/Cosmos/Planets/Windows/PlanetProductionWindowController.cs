namespace Quenvell.UI;

public sealed class PlanetProductionWindowController : ProductionWindowController, IOpenedBy<PlanetProductionWindowSignal>
{
    private string _uid = "";

    public void Open(PlanetProductionWindowSignal signal) => _uid = signal.UID;

    protected override bool IsShown(PlanetData planet) => planet.UID == _uid;
}
