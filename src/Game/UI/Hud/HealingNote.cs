namespace Quenvell.UI;

/// <summary>Tells players where they can heal if they haven't done so for a while after losing health. Appears once until the game is closed.</summary>
public sealed class HealingNote : SceneComponent
{
    private const double SecondsToLook = 2, SecondsToHeal = 20;

    [Content] private readonly Button _healthBar = null!;

    private PlayerHealthManager _health = null!;
    private StructureManager _structures = null!;
    private PlayerFreedom _freedom = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;
    private GameTime _time = null!;
    private double _hurtAt = double.PositiveInfinity;

    private bool IsDue => _time.Elapsed > _hurtAt + SecondsToHeal && _health.IsWounded && _freedom.CanGo
        && _structures.IsStructureBuilt(StructureTypeEnum.HealingStructure);

    public void Init(PlayerHealthManager health, StructureManager structures, PlayerFreedom freedom, SignalBus signalBus, Waits waits, GameTime time) =>
        (_health, _structures, _freedom, _signalBus, _waits, _time) = (health, structures, freedom, signalBus, waits, time);

    protected override void Created()
    {
        _signalBus.Subscribe<ChangePlayerHealthSignal>(OnHealth, Object.Lifetime);
        _waits.Start(Tell);
    }

    private void OnHealth(ChangePlayerHealthSignal signal) => _hurtAt = signal.HealthValue < 0 ? _time.Elapsed : double.PositiveInfinity;

    private async Task Tell()
    {
        do
        {
            await _waits.Until(() => IsDue, Object.Lifetime);
            await _waits.Seconds(SecondsToLook, Object.Lifetime);
        }
        while (!IsDue);
        _signalBus.Fire(new NoteSignal("Wounds stay. The med pod among the atoms heals them.", _healthBar, IsNews: true));
    }
}
