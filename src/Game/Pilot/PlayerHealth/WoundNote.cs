namespace Quenvell.UI;

/// <summary>Tells who comes back wounded where he is healed, since a night does not do it. Stands beside his health, once after each start.</summary>
public sealed class WoundNote : SceneComponent
{
    private const double SecondsToLook = 2;

    /// <summary>Whoever has more left doesn't mind.</summary>
    private const float Wounded = 0.75f;

    private PlayerHealthManager _health = null!;
    private StructureManager _structures = null!;
    private TutorialManager _tutorials = null!;
    private Scenes _scenes = null!;
    private WindowsModel _windows = null!;
    private Limelight _limelight = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;

    public void Init(
        PlayerHealthManager health, StructureManager structures, TutorialManager tutorials, Scenes scenes, WindowsModel windows, Limelight limelight,
        SignalBus signalBus, Waits waits)
    {
        (_health, _structures, _tutorials, _scenes) = (health, structures, tutorials, scenes);
        (_windows, _limelight, _signalBus, _waits) = (windows, limelight, signalBus, waits);
    }

    protected override void Created() => _waits.Start(Tell);

    private async Task Tell()
    {
        if (_health.IsDead || _health.Ratio > Wounded || !_structures.IsStructureBuilt(StructureTypeEnum.HealingStructure)) return;
        do
        {
            await _waits.Until(IsFree, Object.Lifetime);
            await _waits.Seconds(SecondsToLook, Object.Lifetime);
        }
        while (!IsFree());
        _signalBus.Fire(new RefusalSignal("Wounds stay. The med pod among the atoms heals them.", (Widget)Object));
    }

    private bool IsFree() =>
        !_scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen)) && !_windows.CoversWorld && !_tutorials.IsTutorialStarted && _limelight.IsFree;
}
