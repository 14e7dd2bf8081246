namespace Quenvell.UI;

/// <summary>Shows the production of all planets around one star.</summary>
public sealed class SolarSystemProductionController : ProductionWindowController, IOpenedBy<SolarSystemProductionWindowSignal>
{
    private string _uid = "";

    protected override bool AlwaysHasPlanets => true;

    public void Open(SolarSystemProductionWindowSignal signal) => _uid = signal.UID;

    protected override bool IsShown(PlanetData planet) => planet.ParentUID == _uid;
}
