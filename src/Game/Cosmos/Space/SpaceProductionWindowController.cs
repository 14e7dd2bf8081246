namespace Quenvell.UI;

/// <summary>All that circles the stars around a black hole, or one star.</summary>
public sealed class SpaceProductionWindowController : ProductionWindowController, IOpenedBy<SpaceProductionWindowSignal>
{
    private StarMediator _stars = null!;
    private string _uid = "";
    private bool _isSolar;

    public void Init(StarMediator stars) => _stars = stars;

    public void Open(SpaceProductionWindowSignal signal) => (_uid, _isSolar) = (signal.UID, signal.Solar);

    protected override bool IsShown(PlanetData planet) => _isSolar ? planet.ParentUID == _uid : _stars.IsAround(_uid, planet);
}
