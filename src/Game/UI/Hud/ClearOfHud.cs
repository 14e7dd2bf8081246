namespace Quenvell.UI;

/// <summary>
/// Fades a label of the world where it would lie on something that goes before it, or over the edge of the screen, where half of it could be read.
/// </summary>
public sealed class ClearOfHud : SceneComponent
{
    private const float FadePerSecond = 6;

    private SignRoom _room = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;

    public void Init(SignRoom room, Stage stage, GameTime time) => (_room, _stage, _time) = (room, stage, time);

    protected override void Updated()
    {
        var label = (Widget)Object;
        var step = FadePerSecond * _time.Delta;
        var isHidden = _room.IsTaken(label.ScreenBox, SignRank.Name) || _room.IsUnderSign(label.ScreenBox)
            || !new Box(Vector2.Zero, _stage.Screen).Contains(label.ScreenBox);
        label.Alpha = Math.Clamp(label.Alpha + (isHidden ? -step : step), 0, 1);
    }
}
