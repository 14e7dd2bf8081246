namespace Quenvell.Game;

/// <summary>Shows the model of the universe around the singularity. The first light of the real universe removes it.</summary>
public sealed class OrreryView : DrawnComponent
{
    private const int Strings = 10;

    private readonly OrreryString[] _strings = [.. Enumerable.Range(0, Strings).Select(static number => new OrreryString(number))];
    private RealUniverse _universe = null!;
    private GameECSViewsManager _views = null!;
    private PlayerManager _player = null!;
    private OrreryPainter _painter = null!;
    private Stage _stage = null!;
    private AudioMixer _mixer = null!;
    private AudioClip _sound = null!;
    private GameTime _time = null!;
    private Vector3 _pilot;
    private double _end = double.NegativeInfinity;

    public void Init(
        RealUniverse universe, GameECSViewsManager views, PlayerManager player, OrreryPainter painter, Stage stage, AudioMixer mixer, AudioLibrary library,
        GameTime time)
    {
        (_universe, _views, _player, _painter) = (universe, views, player, painter);
        (_stage, _mixer, _time) = (stage, mixer, time);
        _sound = library.Get("OrreryString");
    }

    public override void Draw(Frame frame)
    {
        var ended = (float)(frame.Time - _end);
        var isShown = ended < 2 * Emergence.Seconds && _views.CurrentLayerType == LayerTypeEnum.QGP;
        _stage.Values.Set("_Sleep", isShown ? new Vector4(1, Emergence.FrontAt(ended), 0, 0) : default);
        if (isShown) _painter.Draw(frame, _strings, _pilot, ended);
    }

    protected override void Updated()
    {
        if (!_universe.IsOn) _end = double.PositiveInfinity;
        else if (double.IsPositiveInfinity(_end)) _end = _time.Elapsed;
        if (!double.IsPositiveInfinity(_end) || _player.GetPlayerPosition() is not { } pilot) return;
        foreach (var ring in _strings)
            if (ring.Touch(_pilot, pilot, _time.Elapsed)) _mixer.Start(_sound, take: ring.Number);
        _pilot = pilot;
    }
}
