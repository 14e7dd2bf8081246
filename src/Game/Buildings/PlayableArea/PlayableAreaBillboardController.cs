/*
 * Connects the billboard's widgets to PlayableAreaManager. Enabling reads the level and the price,
 * the button asks the manager to buy, and a successful purchase hides the billboard. Entering
 * during growth shows nothing but is remembered in _isNear, so that PlayableAreaGrownSignal can
 * bring the billboard back for a player who is still there.
 */
namespace Quenvell.UI;

/// <summary>
/// The billboard of the horizon structure, which sells the next level of the playable area. It is hidden while the area grows.
/// </summary>
public sealed class PlayableAreaBillboardController : QuestBillboardDiegetic
{
    [Content] private readonly Widget _notMaxLevel = null!;
    [Content] private readonly Widget _maxLevel = null!;
    [Content] private readonly Label _levelArea = null!;
    [Content] private readonly RequirementList _requiredResource = null!;
    [Content] private readonly Button _upgradeArea = null!;

    [Service] private readonly PlayableAreaManager _area = null!;

    private bool _isNear;

    protected override void Created()
    {
        base.Created();
        _upgradeArea.Clicked += Expand;
        _requiredResource.Changed += () => _upgradeArea.Interactable = _requiredResource.IsCovered;
        SignalBus.Subscribe<PlayableAreaGrownSignal>(OnGrown, Object.Lifetime);
    }

    protected override void Enabled()
    {
        _notMaxLevel.Active = _area.IsIncreaseStructureLevelAvailable;
        _maxLevel.Active = !_area.IsIncreaseStructureLevelAvailable;
        // The manager counts levels from 0, so level 0 reads 1 here.
        _levelArea.Text = $"{_area.CurrentStructureLevel + 1}";
        _requiredResource.Show(_area.NextLevelRequirements);
    }

    protected override void OnEnter(string uid)
    {
        _isNear = true;
        if (!_area.IsGrowing) Show(uid);
    }

    protected override void OnExit(string uid)
    {
        _isNear = false;
        Hide();
    }

    private void Expand()
    {
        // A refused purchase changes nothing and leaves the billboard open.
        if (_area.TryIncreaseStructureLevel()) Hide();
    }

    private void OnGrown()
    {
        if (_isNear) Show($"{Structure}");
    }
}
