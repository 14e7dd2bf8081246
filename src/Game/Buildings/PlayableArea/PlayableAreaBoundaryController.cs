namespace Quenvell.Game;

/// <summary>Shows the border of the playable area, which is brighter while the area grows.</summary>
public sealed class PlayableAreaBoundaryController : DrawnComponent
{
    private const float StrengthWhileGrowing = 1.8f;

    private PlayableAreaBorderPainter _painter = null!;
    private PlayableAreaManager _area = null!;

    public void Init(PlayableAreaBorderPainter painter, PlayableAreaManager area) => (_painter, _area) = (painter, area);

    public override void Draw(Frame frame)
    {
        if (_area.VisibleRadius is { } radius)
            _painter.Draw(frame, PlayableAreaMediator.VisibleMiddle, radius, _area.IsGrowing ? StrengthWhileGrowing : 1);
    }
}
