namespace Quenvell.Game;

/// <summary>Shows the border of the playable area, and the whole area from afar while it grows.</summary>
public sealed class PlayableAreaBoundaryController : DrawnComponent
{
    [Content] private readonly SceneObject _universe = null!;

    [Service] private readonly PlayableAreaBorderPainter _painter = null!;
    [Service] private readonly PlayableAreaManager _area = null!;
    [Service] private readonly PlayableAreaExpansion _expansion = null!;

    public override void Draw(Frame frame)
    {
        if (_area.VisibleRadius is { } radius) _painter.Draw(frame, PlayableAreaMediator.VisibleMiddle, radius);
    }

    protected override void Updated() => _universe.Active = _expansion.IsAfar;
}
