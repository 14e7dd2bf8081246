namespace Quenvell.UI;

public sealed class PlanetProductionWindowController : ProductionWindowController, IOpenedBy<PlanetProductionWindowSignal>
{
    private string _uid = "";

    protected override string TitleOfPlanets => "Planetary production";

    public void Open(PlanetProductionWindowSignal signal) => _uid = signal.UID;

    protected override bool IsShown(PlanetData planet) => planet.UID == _uid;
}
