namespace Quenvell.Game;

/// <summary>Says what the pointer can do on a collection table, until the player has done it.</summary>
public sealed class PressHint : SceneComponent
{
    private const float FadePerSecond = 3;

    [Content] private readonly Label _text = null!;

    private PhysicsTableManager _tables = null!;
    private SignalBus _signalBus = null!;
    private GameTime _time = null!;
    private bool _isUnderstood;

    public void Init(PhysicsTableManager tables, SignalBus signalBus, GameTime time) => (_tables, _signalBus, _time) = (tables, signalBus, time);

    protected override void Created()
    {
        _text.Text = _tables.GetPhysicsTable switch
        {
            PhysicsTableTypeEnum.MendeleevTable => "Press any element to read about it",
            PhysicsTableTypeEnum.IsotopeTable => "Press any isotope to read about it, drag to see more",
            _ => "Press any particle to read about it",
        };
        _signalBus.Subscribe<OpenElementInfoSignal>(() => _isUnderstood = true, Object.Lifetime);
    }

    protected override void Updated()
    {
        if (_isUnderstood) ((Widget)Object).Alpha = Math.Max(0, ((Widget)Object).Alpha - FadePerSecond * _time.Delta);
    }
}
