namespace Quenvell.Game;

/// <summary>Shows the model of the universe around the singularity. The first light of the real universe removes it.</summary>
public sealed class OrreryView : DrawnComponent
{
    private const int Strings = 10;

    [Service] private readonly RealUniverse _universe = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly OrreryPainter _painter = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly AudioMixer _mixer = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly AudioLibrary _library = null!;

    private readonly OrreryString[] _strings = [.. Enumerable.Range(0, Strings).Select(static number => new OrreryString(number))];
    private AudioClip _sound = null!;
    private Vector3 _pilot;
    private double _end = double.NegativeInfinity;

    public override void Draw(Frame frame)
    {
        var ended = (float)(frame.Time - _end);
        var isShown = ended < 2 * Emergence.Seconds && _views.CurrentLayerType == LayerTypeEnum.QGP;
        _stage.Values.Set("_Sleep", isShown ? new Vector4(1, Emergence.FrontAt(ended), 0, 0) : default);
        if (isShown) _painter.Draw(frame, _strings, _pilot, ended);
    }

    protected override void Created() => _sound = _library.Get("OrreryString");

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
