namespace Quenvell.UI;

/// <summary>Sells the next level of the playable area. While the area grows it is out of the way.</summary>
public sealed class PlayableAreaBillboardController : QuestBillboardDiegetic
{
    [Content] private readonly Widget _notMaxLevel = null!;
    [Content] private readonly Widget _maxLevel = null!;
    [Content] private readonly Label _levelArea = null!;
    [Content] private readonly PriceButton _upgradeArea = null!;

    private PlayableAreaManager _area = null!;
    private bool _isNear;

    public void Init(PlayableAreaManager area) => _area = area;

    protected override void Created()
    {
        base.Created();
        _upgradeArea.Clicked += Expand;
        SignalBus.Subscribe<PlayableAreaGrownSignal>(OnGrown, Object.Lifetime);
    }

    protected override void Enabled()
    {
        _notMaxLevel.Active = _area.IsIncreaseStructureLevelAvailable;
        _maxLevel.Active = !_area.IsIncreaseStructureLevelAvailable;
        _levelArea.Text = $"{_area.CurrentStructureLevel + 1}";
        _upgradeArea.Show(_area.NextLevelRequirements.ToDictionary(static cost => cost.Key, static cost => (double)cost.Value));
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
        if (_area.TryIncreaseStructureLevel()) Hide();
    }

    private void OnGrown()
    {
        if (_isNear) Show($"{Structure}");
    }
}
