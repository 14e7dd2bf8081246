/*
 * Draws the regions whose ParentUID is the shown sector, reading the saved list afresh on each
 * draw. A finished region gets its cloud, and one in the Center state gets only its centre, while
 * the remaining states draw nothing here. A CreateStarburstRegionSignal starts the clock in
 * _newest, from which Draw takes how far the cloud of that region has unfolded.
 */
namespace Quenvell.Game;

/// <summary>Shows the regions of a sector: those that wait for the player's choice, and those with stars.</summary>
public sealed class StarburstRegionsView : DrawnComponent
{
    /// <summary>Seconds in which the black hole grows before its cloud appears.</summary>
    private const float SecondsUntilCloud = 3.2f;

    private const float SecondsToUnfold = 3;

    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly StarburstRegionManager _regions = null!;
    [Service] private readonly StarburstClusterPainter _painter = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Newcomer _newest = null!;

    public override void Draw(Frame frame)
    {
        if (_sector.ShownSector is not { } sector) return;
        foreach (var region in _regions.GetDataFromSave())
        {
            if (region.ParentUID != sector) continue;
            if (region.IsFinished)
            {
                // The cloud waits 3.2 seconds and then unfolds for 3, so it is complete about 6.2
                // seconds after the signal.
                var visibility = _newest.PartOf(region.UID, SecondsToUnfold, SecondsUntilCloud);
                _painter.Draw(frame, region.StructureType, region.WorldPosition, visibility);
            }
            else if (region.StarburstRegionState == StarburstRegionStateEnum.Center
                && frame.View.Sees(region.WorldPosition, StarburstClusterPainter.CentreRadius))
            {
                _painter.DrawCentre(frame, region.WorldPosition);
            }
        }
    }

    protected override void Created()
    {
        base.Created();
        // Must exist before the subscription below, whose handler uses it, and before the first
        // Draw.
        _newest = new Newcomer(_time);
        _signalBus.Subscribe<CreateStarburstRegionSignal>(signal => _newest.Begin(signal.UID), Object.Lifetime);
    }
}
