namespace Quenvell.UI;

/// <summary>A wish of a civilization. When it is granted, the row counts down until the wish comes again.</summary>
public sealed class RequiredCivilizationTaskPrefabController : SceneComponent
{
    [Content] private readonly ResourceIcon _target = null!;
    [Content] private readonly Widget _trade = null!;
    [Content] private readonly Widget _waiting = null!;
    [Content] private readonly TimerText _timeText = null!;

    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;

    /// <param name="index">Index of the wish among all wishes of the civilization.</param>
    public void Show(CivilizationData civilization, CivilizationBasicTaskSO wish, int index)
    {
        var row = Object.Get<TaskRow>()!;
        var owned = _wallet.ReturnResourceValue(wish.DeliveryResourceType);
        var isGranted = CivilizationManager.IsGranted(civilization, index);
        _target.Resource = wish.DeliveryResourceType;
        row.Show($"{wish.Title} <color=Muted>{ResourceTexts.NameOf(wish.DeliveryResourceType, 2)}</color>",
            isGranted ? "Completed" : wish.Description, "crate", isGranted ? wish.Value : owned, wish.Value);
        row.ShowTrade(wish.DeliveryResourceType, wish.Value, wish.RewardType, wish.RewardValue);
        row.SetState(Goal.StateOf(isGranted, isReady: owned >= wish.Value), hasVideo: false);
        row.Claimed = () => _civilizations.Grant(civilization.UID, index);
        _waiting.Active = isGranted;
        _trade.Active = !isGranted;
        _timeText.Show(CivilizationManager.TaskTimer(civilization.UID, index), CompletedActionTypeEnum.CivilizationBasicTask);
    }
}
