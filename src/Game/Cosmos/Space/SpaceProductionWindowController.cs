namespace Quenvell.UI;

/// <summary>Shows the production of all planets around the stars of a black hole.</summary>
public sealed class SpaceProductionWindowController : ProductionWindowController, IOpenedBy<SpaceProductionWindowSignal>
{
    [Service] private readonly StarMediator _stars = null!;

    private string _uid = "";

    public void Open(SpaceProductionWindowSignal signal) => _uid = signal.UID;

    protected override bool IsShown(PlanetData planet) => _stars.IsAround(_uid, planet);
}
