namespace Quenvell.UI;

/// <summary>Shows the production of all planets around the stars of a black hole.</summary>
public sealed class SpaceProductionWindowController : ProductionWindowController, IOpenedBy<SpaceProductionWindowSignal>
{
    private StarMediator _stars = null!;
    private string _uid = "";

    public void Init(StarMediator stars) => _stars = stars;

    public void Open(SpaceProductionWindowSignal signal) => _uid = signal.UID;

    protected override bool IsShown(PlanetData planet) => _stars.IsAround(_uid, planet);
}
