namespace Quenvell.UI;

/// <summary>Marks its button while a find waits in any collection table. It comes with the epochs, when the player has seen what there is to do.</summary>
public sealed class PhysicsUIButtonController : SceneComponent
{
    [Content] private readonly SceneObject _mark = null!;

    private PhysicsTableManager _tables = null!;
    private QuestMediator _quests = null!;
    private SignalBus _signalBus = null!;
    private Waits _waits = null!;

    public void Init(PhysicsTableManager tables, QuestMediator quests, SignalBus signalBus, Waits waits) =>
        (_tables, _quests, _signalBus, _waits) = (tables, quests, signalBus, waits);

    protected override void Created()
    {
        _signalBus.Subscribe<QuestFinishSignal>(() => _waits.Start(ShowLater), Object.Lifetime);
        Show();
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<UnlockBosonSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<UnlockIsotopeSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<UnlockResourceSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<ClaimBosonRewardsSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<ClaimIsotopeRewardsSignal>(CheckState, WhileEnabled);
        _signalBus.Subscribe<ClaimResourceRewardsSignal>(CheckState, WhileEnabled);
        CheckState();
    }

    /// <summary>When the next quest has begun.</summary>
    private async Task ShowLater()
    {
        await _waits.EndOfTick(Object.Lifetime);
        Show();
    }

    private void Show() => Object.Active = _quests.GetQuestByType(QuestTypeEnum.quest_automate_introduction) is not { Locked: true };

    private void CheckState() => _mark.Active =
        _tables.HasClaims(PhysicsTableTypeEnum.BosonTable) || _tables.HasClaims(PhysicsTableTypeEnum.MendeleevTable) || _tables.HasClaims(PhysicsTableTypeEnum.IsotopeTable);
}
