namespace Quenvell.Game;

/// <summary>Shows the horizon structure. Its bubble swells while the area grows.</summary>
public sealed class HorizonView : StructureView
{
    private const float Swollen = 1.35f;
    private const float SecondsToSwell = 0.5f;

    [Service] private readonly HorizonPainter _painter = null!;
    [Service] private readonly PlayableAreaManager _area = null!;
    [Service] private readonly GameTime _time = null!;

    private float _bubble = 1;

    protected override Mesh Model => _painter.Body;

    protected override float Height => HorizonPainter.Height;

    protected override void Updated()
    {
        base.Updated();
        _bubble = _bubble.Toward(_area.IsGrowing ? Swollen : 1, (Swollen - 1) * _time.Delta / SecondsToSwell);
    }

    protected override void DrawBuilt(Frame frame) => _painter.Draw(frame, Place, _bubble);
}
