namespace Corvamere.Engine;

/// <summary>All canvases that are shown. Lays them out in each tick and draws them in each frame.</summary>
public sealed class Canvases : ITickStep, IDrawSource, IDisposable
{
    /// <summary>A window that opens later than this after a press was not opened by that press.</summary>
    private const double SecondsToAnswer = 0.6;

    private readonly Atlas _atlas;
    private readonly ILogger _logger;
    private readonly Stage? _stage;
    private readonly List<Canvas> _shown = [];
    private readonly List<Pin> _pins = [];
    private readonly List<Afterimage> _afterimages = []; // Finished ones are used again.
    private readonly List<(Widget Widget, Canvas Canvas, (int First, int Count, long Frame) Drawn, Vector2 Middle)> _left = [];
    private InterfacePicture? _picture;
    private Painter? _painter;
    private long _ticks;
    private (Vector2 Place, double Time) _press = (default, double.NegativeInfinity);

    public Canvases(Atlas atlas, ILogger<Canvases> logger, Stage? stage = null)
    {
        (_atlas, _logger, _stage) = (atlas, logger, stage);
        stage?.Add(this);
    }

    public TickStage Stage => TickStage.LateScenes;

    /// <summary>Whether canvases in the world are visible.</summary>
    public bool ShowsWorld { get; set; } = true;

    /// <summary>Whether labels in the world are visible, if other canvases there are.</summary>
    public bool ShowsLabels { get; set; } = true;

    /// <summary>The canvases in the order in which they are drawn.</summary>
    public IReadOnlyList<Canvas> Shown => _shown;

    /// <summary>Seconds for which the interface has been running. This time continues while the game is paused.</summary>
    internal double Time => (double)_ticks / GameTime.TicksPerSecond;

    /// <summary>Where the player has just pressed, in pixels. Null if the press was too long ago to have opened a window.</summary>
    internal Vector2? RecentPress => Time - _press.Time < SecondsToAnswer ? _press.Place : null;

    public void Run()
    {
        AddAfterimages();
        _ticks++;
        var view = _stage?.Main?.View ?? default;
        foreach (var pin in _pins) pin.Follow(view);
        for (var i = 0; i < _shown.Count; i++)
        {
            // The layout may show or hide canvases, which changes this list.
            var canvas = _shown[i];
            if (_stage is not null) (canvas.Screen, canvas.View) = (_stage.Screen, view);
            canvas.Layout();
        }
    }

    public void Draw(Frame frame)
    {
        var screen = _stage!.Screen;
        frame.Interface.Begin(screen);
        if (_shown.Count == 0) return;
        frame.Interface.Signs = _atlas.Texture;
        _picture = frame.Interface;
        var painter = _painter ??= new Painter(frame.Interface, _atlas, _logger);
        painter.Frame++;
        painter.Part = frame.Part;
        painter.Time = Time + (frame.Part - 1) * GameTime.TickSeconds;
        painter.View = frame.View;
        var uncovered = 1f;
        for (var i = _shown.Count - 1; i >= 0; i--)
        {
            _shown[i].Uncovered = uncovered;
            uncovered *= 1 - _shown[i].Cover;
        }

        for (var i = 0; i < _shown.Count; i++)
        {
            var canvas = _shown[i];
            canvas.Screen = screen;
            if (IsVisible(canvas)) canvas.Render(painter);
            foreach (var afterimage in _afterimages)
            {
                if (afterimage.Canvas == canvas && !afterimage.IsOver) afterimage.Draw(frame.Interface, painter.Time);
            }
        }
    }

    /// <summary>The stage belongs to the host, which may use it for another game.</summary>
    public void Dispose() => _stage?.Remove(this);

    /// <summary>Canvases in the world are visible only if the camera shows their layer.</summary>
    internal bool IsVisible(Canvas canvas) =>
        canvas.Place == CanvasPlace.Screen
        || (ShowsWorld && (ShowsLabels || !canvas.IsLabel) && _stage?.Main is { } camera && (camera.LayerMask >> canvas.Layer & 1) != 0);

    internal void Add(Canvas canvas)
    {
        var place = _shown.Count;
        while (place > 0 && Rank(_shown[place - 1]).CompareTo(Rank(canvas)) > 0) place--;
        _shown.Insert(place, canvas);
        canvas.Home = this;
    }

    internal void Remove(Canvas canvas)
    {
        _shown.Remove(canvas);
        foreach (var afterimage in _afterimages)
        {
            if (afterimage.Canvas == canvas) afterimage.Canvas = null;
        }
    }

    /// <summary>Lets the last picture of a hidden widget fade out, unless the widget is shown again within the same tick.</summary>
    internal void KeepAfterimage(Widget widget, Canvas canvas, (int First, int Count, long Frame) drawn, Vector2 middle) =>
        _left.Add((widget, canvas, drawn, middle));

    internal void NotePress(Vector2 place) => _press = (place, Time);

    internal void Add(Pin pin) => _pins.Add(pin);

    internal void Remove(Pin pin) => _pins.Remove(pin);

    private void AddAfterimages()
    {
        foreach (var (widget, canvas, drawn, middle) in _left)
        {
            if (widget.ActiveInTree || _painter?.Frame != drawn.Frame || !_shown.Contains(canvas)) continue;
            var afterimage = FindFree();
            afterimage.Begin(canvas, middle, Time);
            for (var i = drawn.First; i < drawn.First + drawn.Count; i++) afterimage.Add(_picture!.Quads[i], _picture.PictureAt(i));
        }

        _left.Clear();
    }

    private Afterimage FindFree()
    {
        foreach (var afterimage in _afterimages)
        {
            if (afterimage.IsOver || afterimage.Canvas is null) return afterimage;
        }

        var made = new Afterimage();
        _afterimages.Add(made);
        return made;
    }

    private static (bool, int) Rank(Canvas canvas) => (canvas.Place == CanvasPlace.Screen, canvas.Order);
}
