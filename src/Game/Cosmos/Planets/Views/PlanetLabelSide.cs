namespace Quenvell.UI;

/// <summary>
/// Moves the label of a planet around it if it would be hidden otherwise, and chooses the side that stays free the longest. While another label or planet only
/// passes, the label stays where it is.
/// </summary>
public sealed class PlanetLabelSide : WidgetComponent
{
    /// <summary>Other things that cover the label for a shorter time only pass it.</summary>
    private const double SecondsToPass = 0.5;

    /// <summary>A label without room looks for a free side this often.</summary>
    private const double SecondsBetweenSearches = 0.2;

    /// <summary>Half-life of the movement to another side, in seconds.</summary>
    private const float GlideHalfLife = 0.07f;

    private static readonly Side[] Sides = Enum.GetValues<Side>();

    /// <summary>Seconds after which a new side should still be free, although the planet moves on.</summary>
    private static readonly float[] Later = [4, 8, 16, 32];

    [Content] private readonly Button _flyButton = null!;
    [Content] private readonly Widget _lineUp = null!;
    [Content] private readonly Widget _lineDown = null!;

    private Stage _stage = null!;
    private GameTime _time = null!;
    private Side _side;
    private Vector2 _glide; // The rest of the way to the side, in pixels.
    private double _fitsUntil; // When the label last fitted on its side.
    private double _nextSearch;
    private Vector2? _middle; // Where the planet was on the screen in the last frame, or null if the label was hidden.

    private enum Side
    {
        Below,
        Above,
        Right,
        Left,
        BelowRight,
        BelowLeft,
        AboveRight,
        AboveLeft,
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

        var fits = !IsHidden(_side, inSeconds: 0);
        if (fits) _fitsUntil = _time.Elapsed;
        var isPassed = _time.Elapsed - _fitsUntil <= SecondsToPass;
        if (!isPassed && _time.Elapsed >= _nextSearch)
        {
            _nextSearch = _time.Elapsed + SecondsBetweenSearches;
            if (FindFreest() is { } side)
            {
                _glide = Widget.Alpha > 0 ? _glide + At(_side).Position - At(side).Position : default;
                MoveTo(side);
                (fits, _fitsUntil) = (true, _time.Elapsed);
            }
        }

        var place = At(_side);
        _glide *= MathF.Pow(0.5f, _time.Delta / GlideHalfLife);
        pin.Aside = (place.Position + _glide - below.Position) / scale;
        clear.IsUnderOther = !fits && !isPassed && IsOnOther(place);
        if (!clear.IsUnderOther) taken.Add(place);

        Box At(Side side) => side switch
        {
            Side.Above => below with { Y = body.Y - below.Height },
            Side.Right => new Box(new Vector2(body.Right, body.Centre.Y - size.Y / 2), size),
            Side.Left => new Box(new Vector2(body.X - size.X, body.Centre.Y - size.Y / 2), size),
            Side.BelowRight => new Box(new Vector2(body.Centre.X, body.Bottom), size),
            Side.BelowLeft => new Box(new Vector2(body.Centre.X - size.X, body.Bottom), size),
            Side.AboveRight => new Box(new Vector2(body.Centre.X, body.Y - size.Y), size),
            Side.AboveLeft => new Box(new Vector2(body.Centre.X - size.X, body.Y - size.Y), size),
            _ => below,
        };

        // Returns null if none is free.
        Side? FindFreest()
        {
            var (freest, least) = ((Side?)null, int.MaxValue);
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

    private void MoveTo(Side side)
    {
        _side = side;
        (_lineUp.Active, _lineDown.Active) = (side == Side.Below, side == Side.Above);
    }
}
