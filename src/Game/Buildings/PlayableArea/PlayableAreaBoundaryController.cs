namespace Quenvell.Game;

/// <summary>Shows the border of the playable area, which is brighter while the area grows.</summary>
public sealed class PlayableAreaBoundaryController : DrawnComponent
{
    private const float StrengthWhileGrowing = 1.8f;

    private PlayableAreaBorderPainter _painter = null!;
    private PlayableAreaManager _area = null!;
    private SignalBus _signalBus = null!;
    private bool _isVisible = true;

    public void Init(PlayableAreaBorderPainter painter, PlayableAreaManager area, SignalBus signalBus) =>
        (_painter, _area, _signalBus) = (painter, area, signalBus);

    public override void Draw(Frame frame)
    {
        if (_isVisible && _area.VisibleRadius is { } radius)
            _painter.Draw(frame, PlayableAreaMediator.VisibleMiddle, radius, _area.IsGrowing ? StrengthWhileGrowing : 1);
    }

    protected override void Created() =>
        _signalBus.Subscribe<SetPlayableAreaBubbleBoundaryVisibleSignal>(signal => _isVisible = signal.IsVisible, Object.Lifetime);
}
