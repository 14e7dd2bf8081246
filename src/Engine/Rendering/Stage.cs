namespace Corvamere.Engine;

/// <summary>All there is to see of the world: its cameras, what draws into them, and the values that all shaders share.</summary>
public sealed class Stage(ILogger<Stage> logger)
{
    private readonly List<Camera> _cameras = [];
    private readonly List<IDrawSource> _sources = [];
    private readonly Frame _frame = new();
    private Vector2 _screen = new(1600, 900);
    private double _timeBefore;

    /// <summary>Values that every shader may read by name.</summary>
    public ShaderValues Values { get; } = new();

    public Look Look { get; set; } = Look.Plasma;

    /// <summary>Game seconds, for whatever moves by itself.</summary>
    public double Time { get; set; }

    /// <summary>In the order in which they draw.</summary>
    internal List<Camera> Cameras => _cameras;

    /// <summary>The first camera that draws on the screen.</summary>
    public Camera? Main =>
        _cameras.Find(static camera => camera is { Enabled: true, Target: null, IsAlone: true })
        ?? _cameras.Find(static camera => camera is { Enabled: true, Target: null });

    /// <summary>Pixels of the screen that the world fills.</summary>
    public Vector2 Screen
    {
        get => _screen;
        set
        {
            _screen = value;
            foreach (var camera in _cameras) camera.Screen = value;
        }
    }

    public void Add(Camera camera)
    {
        camera.Screen = _screen;
        camera.Jump();
        var place = _cameras.FindIndex(other => other.Order > camera.Order);
        _cameras.Insert(place < 0 ? _cameras.Count : place, camera);
    }

    public void Remove(Camera camera) => _cameras.Remove(camera);

    public void Add(IDrawSource source)
    {
        var place = source.ComesLast ? -1 : _sources.FindIndex(static other => other.ComesLast);
        _sources.Insert(place < 0 ? _sources.Count : place, source);
    }

    public void Remove(IDrawSource source) => _sources.Remove(source);

    /// <summary>Whether the camera draws on the screen now.</summary>
    public bool Shows(Camera camera) => camera is { Enabled: true, Target: null } && (Main is not { IsAlone: true } alone || alone == camera);

    /// <summary>Notes where everything stands before a tick moves it.</summary>
    public void BeginTick()
    {
        _timeBefore = Time;
        foreach (var camera in _cameras) camera.Jump();
    }

    /// <summary>Asks all sources for the picture between the last two ticks. One that fails is left out of this one.</summary>
    public Frame Gather(float part)
    {
        _frame.Begin(part, double.Lerp(_timeBefore, Time, part), Main?.ViewBetween(part) ?? default);
        for (var i = 0; i < _sources.Count; i++)
        {
            try
            {
                _sources[i].Draw(_frame);
            }
            catch (Exception exception)
            {
                logger.LogError(exception, "{Source} cannot be drawn.", _sources[i].GetType().Name);
            }
        }

        return _frame;
    }
}
