namespace Quenvell.UI;

/// <summary>
/// Shows two notes after the start of the game, one after the other: where a wounded player can heal, unless the report about their absence says so, and what
/// the striped part of the storage bar means.
/// </summary>
public sealed class BarNotes : SceneComponent
{
    private const double SecondsToLook = 2, SecondsToRead = 5;

    [Content] private readonly Button _healthBar = null!;
    [Content] private readonly Button _storageBar = null!;

    private PlayerHealthManager _health = null!;
    private PlayerStorageManager _storage = null!;
    private StructureManager _structures = null!;
    private PlayerFreedom _freedom = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;
    private bool _isReported;

    public void Init(
        PlayerHealthManager health, PlayerStorageManager storage, StructureManager structures, PlayerFreedom freedom, SignalBus signalBus, Waits waits) =>
        (_health, _storage, _structures, _freedom, _signalBus, _waits) = (health, storage, structures, freedom, signalBus, waits);

    protected override void Created()
    {
        _signalBus.Subscribe<OpenOfflineRewardsWindowSignal>(() => _isReported = true, Object.Lifetime);
        _waits.Start(Tell);
    }

    private async Task Tell()
    {
        await WaitFor(() => _freedom.CanGo);
        if (!_isReported && _health.IsWounded && _structures.IsStructureBuilt(StructureTypeEnum.HealingStructure))
        {
            _signalBus.Fire(new RefusalSignal("Wounds stay. The med pod among the atoms heals them.", _healthBar));
            await _waits.Seconds(SecondsToRead, Object.Lifetime);
        }

        await WaitFor(() => _freedom.CanGo && _storage.KeptRatio > 0);
        _signalBus.Fire(new RefusalSignal($"The striped part stays free for {ResourceTexts.NameOf(_storage.KeptFor, 2)}", _storageBar));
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
