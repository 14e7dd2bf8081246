namespace Quenvell.UI;

/// <summary>
/// Moves the label of a planet to another side if it would be hidden otherwise, and chooses the side that stays free the longest. While something only passes,
/// the label keeps its side, so that the player finds it again.
/// </summary>
public sealed class PlanetLabelSide : WidgetComponent
{
    /// <summary>Other things that cover the label for a shorter time only pass it.</summary>
    private const double SecondsToPass = 1.5;

    private static readonly Side[] Sides = Enum.GetValues<Side>();

    /// <summary>Seconds after which a new side should still be free, although the planet moves on.</summary>
    private static readonly float[] Later = [4, 8, 16, 32];

    [Content] private readonly Button _flyButton = null!;
    [Content] private readonly Widget _lineUp = null!;
    [Content] private readonly Widget _lineDown = null!;

    private Stage _stage = null!;
    private GameTime _time = null!;
    private Side _side;
    private double _fitsUntil; // When the label last fitted on its side.
    private Vector2? _middle; // Where the planet was on the screen in the last frame, or null if the label was hidden.

    private enum Side
    {
        Below,
        Above,
        Right,
        Left,
    }

    public void Init(Stage stage, GameTime time) => (_stage, _time) = (stage, time);

    /// <param name="planet">Area of the planet with its town, or null while the label is hidden.</param>
    /// <param name="taken">Areas of the labels that were placed before. The area of this label is added.</param>
    /// <param name="worlds">Areas of all planets. A label that lies on another planet would seem to belong to that one.</param>
    internal void MakeRoom(Box? planet, List<Box> taken, List<Box> worlds)
    {
        var speed = planet is { } now && _middle is { } before && _time.Delta > 0 ? (now.Centre - before) / _time.Delta : default;
        _middle = planet?.Centre;
        var (pin, clear) = (Object.Get<Pin>()!, Object.Get<ClearOfHud>()!);
        if (planet is not { } body || pin.Point is not { } foot || _stage.Main is not { } camera) return;
        var scale = Canvas.ScaleFor(_stage.Screen);
        var size = _flyButton.Area.Size * scale;
        var below = new Box(camera.View.ToScreen(foot) - new Vector2(size.X / 2, 0), size + new Vector2(0, _lineUp.Height * scale));

        if (!IsHidden(_side, inSeconds: 0)) _fitsUntil = _time.Elapsed;
        if (_time.Elapsed - _fitsUntil > SecondsToPass) MoveTo(FindFreest());
        var place = At(_side);
        pin.Aside = (place.Position - below.Position) / scale;
        clear.IsUnderOther = IsOnOther(place);
        taken.Add(place);

        Box At(Side side) => side switch
        {
            Side.Above => below with { Y = body.Y - below.Height },
            Side.Right => new Box(new Vector2(body.Right, body.Centre.Y - size.Y / 2), size),
            Side.Left => new Box(new Vector2(body.X - size.X, body.Centre.Y - size.Y / 2), size),
            _ => below,
        };

        // Returns the present side if none is free.
        Side FindFreest()
        {
            var (freest, least) = (_side, int.MaxValue);
            foreach (var side in Sides)
            {
                if (IsHidden(side, inSeconds: 0)) continue;
                var timesHidden = 0;
                foreach (var seconds in Later) if (IsHidden(side, seconds)) timesHidden++;
                if (timesHidden < least) (freest, least) = (side, timesHidden);
            }

            return freest;
        }

        bool IsHidden(Side side, float inSeconds)
        {
            var box = At(side).Moved(speed.X * inSeconds, speed.Y * inSeconds);
            return clear.IsHiddenAt(box) || IsOnOther(box);
        }

        bool IsOnOther(in Box box) => WayAround.IsTaken(taken, box) || WayAround.IsTaken(worlds, box.Inset(1));
    }

    /// <summary>The label fades in on its new side.</summary>
    private void MoveTo(Side side)
    {
        if (side == _side) return;
        _side = side;
        Widget.Alpha = 0;
        (_lineUp.Active, _lineDown.Active) = (side == Side.Below, side == Side.Above);
    }
}
