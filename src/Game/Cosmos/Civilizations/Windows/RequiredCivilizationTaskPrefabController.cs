/*
 * Fills a row from one wish and grants that wish when its button is pressed. Show sets the parts
 * of the row from two facts, whether the wish is granted and whether the goods suffice, and keeps
 * the key of the wish. The click handler is attached once and reads that key at the press, so the
 * row can be shown again with another wish.
 */
using System.Globalization;

namespace Quenvell.UI;

/// <summary>A wish of a civilization. When it is granted, the row counts down until the wish comes again.</summary>
public sealed class RequiredCivilizationTaskPrefabController : SceneComponent
{
    [Content] private readonly Label _titleText = null!;
    [Content] private readonly Label _descriptionText = null!;
    [Content] private readonly Widget _trade = null!;
    [Content] private readonly Requirement _delivery = null!;
    [Content] private readonly IconTextBox _reward = null!;
    [Content] private readonly Button _button = null!;
    [Content] private readonly Widget _locked = null!;
    [Content] private readonly TimerText _timeText = null!;

    [Service] private readonly CivilizationManager _civilizations = null!;

    /// <summary>
    /// The index counts within one civilization, so it needs the UID beside it.
    /// </summary>
    private (string UID, int Index) _wish;

    /// <param name="index">Index of the wish among all wishes of the civilization.</param>
    public void Show(CivilizationData civilization, CivilizationBasicTaskSO wish, int index)
    {
        _wish = (civilization.UID, index);
        var isGranted = CivilizationManager.IsGranted(civilization, index);
        _titleText.Text = $"{wish.Title} <color=Muted>{ResourceTexts.NameOf(wish.DeliveryResourceType, 2)}</color>";
        _descriptionText.Text = isGranted ? "Completed" : wish.Description;
        _delivery.Show(wish.DeliveryResourceType, wish.Value);
        _reward.Show(wish.RewardType, wish.RewardValue.ToString(CultureInfo.InvariantCulture));
        // Comes after _delivery has got this wish, since IsCovered is read here and again for the
        // button.
        Object.Get<Goal>()!.State = Goal.StateOf(isGranted, _delivery.IsCovered);
        _button.Purpose = wish;
        _button.Interactable = _delivery.IsCovered;
        // A granted wish hides the trade and the button even if the goods would suffice again.
        _button.Active = _trade.Active = !isGranted;
        _locked.Active = isGranted;
        _timeText.Show(CivilizationManager.TaskTimer(civilization.UID, index), CompletedActionTypeEnum.CivilizationBasicTask);
    }

    protected override void Created() => _button.Clicked += () => _civilizations.Grant(_wish.UID, _wish.Index);
}
