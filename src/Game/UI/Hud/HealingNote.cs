namespace Quenvell.UI;

/// <summary>
/// Shows two notes, each once until the game is closed: where the player can heal, if they haven't done so for a while after losing health, and what the
/// striped part of the storage bar means.
/// </summary>
public sealed class BarNotes : SceneComponent
{
    private const double SecondsToLook = 2, SecondsToHeal = 20;

    [Content] private readonly Button _healthBar = null!;
    [Content] private readonly Button _storageBar = null!;

    private PlayerHealthManager _health = null!;
    private PlayerStorageManager _storage = null!;
    private StructureManager _structures = null!;
    private PlayerFreedom _freedom = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;
    private GameTime _time = null!;
    private double _hurtAt = double.PositiveInfinity;

    private bool IsHealingForgotten =>
        _time.Elapsed > _hurtAt + SecondsToHeal && _health.IsWounded && _structures.IsStructureBuilt(StructureTypeEnum.HealingStructure);

    public void Init(
        PlayerHealthManager health, PlayerStorageManager storage, StructureManager structures, PlayerFreedom freedom, SignalBus signalBus, Waits waits,
        GameTime time) =>
        (_health, _storage, _structures, _freedom, _signalBus, _waits, _time) = (health, storage, structures, freedom, signalBus, waits, time);

    protected override void Created()
    {
        _signalBus.Subscribe<ChangePlayerHealthSignal>(OnHealth, Object.Lifetime);
        _waits.Start(TellOfHealing);
        _waits.Start(TellOfStripes);
    }

    private void OnHealth(ChangePlayerHealthSignal signal) => _hurtAt = signal.HealthValue < 0 ? _time.Elapsed : double.PositiveInfinity;

    private async Task TellOfHealing()
    {
        await WaitFor(() => IsHealingForgotten && _freedom.CanGo);
        _signalBus.Fire(new NoteSignal("Wounds stay. The med pod among the atoms heals them.", _healthBar));
    }

    private async Task TellOfStripes()
    {
        await WaitFor(() => _freedom.CanGo && _storage.KeptRatio > 0);
        _signalBus.Fire(new NoteSignal($"The striped part stays free for {ResourceTexts.NameOf(_storage.KeptFor, 2)}", _storageBar));
    }

    private async Task WaitFor(Func<bool> isTime)
    {
        do
        {
            await _waits.Until(isTime, Object.Lifetime);
            await _waits.Seconds(SecondsToLook, Object.Lifetime);
        }
        while (!isTime());
    }
}
