namespace Quenvell.UI;

/// <summary>Shows the production of all planets around one star, or around all stars of a black hole.</summary>
public sealed class SpaceProductionWindowController : ProductionWindowController, IOpenedBy<SpaceProductionWindowSignal>
{
    private StarMediator _stars = null!;
    private string _uid = "";
    private bool _isSolar;

    public void Init(StarMediator stars) => _stars = stars;

    public void Open(SpaceProductionWindowSignal signal) => (_uid, _isSolar) = (signal.UID, signal.Solar);

    protected override bool IsShown(PlanetData planet) => _isSolar ? planet.ParentUID == _uid : _stars.IsAround(_uid, planet);
}
