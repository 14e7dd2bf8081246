namespace Corvamere.Engine;

/// <summary>All canvases that are shown: lays them out each tick and draws them each frame.</summary>
public sealed class Canvases : ITickStep, IDrawSource
{
    private readonly Atlas _atlas;
    private readonly Stage? _stage;
    private readonly List<Canvas> _shown = [];
    private readonly List<Pin> _pins = [];
    private Painter? _painter;
    private long _ticks;

    public Canvases(Atlas atlas, Stage? stage = null)
    {
        (_atlas, _stage) = (atlas, stage);
        stage?.Add(this);
    }

    public TickStage Stage => TickStage.LateScenes;

    /// <summary>In the order in which they are drawn.</summary>
    public IReadOnlyList<Canvas> Shown => _shown;

    public void Run()
    {
        _ticks++;
        var view = _stage?.Main?.View ?? default;
        foreach (var pin in _pins) pin.Follow(view);
        foreach (var canvas in _shown)
        {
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
        var painter = _painter ??= new Painter(frame.Interface, _atlas);
        // The interface goes on moving while the game is paused.
        (painter.Part, painter.Time, painter.View) = (frame.Part, (_ticks - 1 + frame.Part) * GameTime.TickSeconds, frame.View);
        foreach (var canvas in _shown)
        {
            canvas.Screen = screen;
            if (IsVisible(canvas)) canvas.Render(painter);
        }
    }

    /// <summary>Canvases in the world are seen with their layer.</summary>
    internal bool IsVisible(Canvas canvas) =>
        canvas.Place == CanvasPlace.Screen || (_stage?.Main is { } camera && (camera.LayerMask >> canvas.Layer & 1) != 0);

    internal void Add(Canvas canvas)
    {
        var place = _shown.FindIndex(other => Rank(other).CompareTo(Rank(canvas)) > 0);
        _shown.Insert(place < 0 ? _shown.Count : place, canvas);
    }

    internal void Remove(Canvas canvas) => _shown.Remove(canvas);

    internal void Add(Pin pin) => _pins.Add(pin);

    internal void Remove(Pin pin) => _pins.Remove(pin);

    private static (bool, int) Rank(Canvas canvas) => (canvas.Place == CanvasPlace.Screen, canvas.Order);
}
