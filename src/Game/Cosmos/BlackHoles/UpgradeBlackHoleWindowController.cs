/*
 * Builds its content anew each time it is enabled: stages, region, recipe and the lock of the
 * first step. Refresh then decides whether the button can be pressed, and runs again whenever the
 * recipe changes. The purchase itself lies with BlackHoleUpgrades.Upgrade, which checks the stars
 * and the payment once more. For a fully grown black hole the window scrolls on to the finished
 * region.
 */
namespace Quenvell.UI;

/// <summary>Shows how far the current black hole has grown, and sells its next step.</summary>
public sealed class UpgradeBlackHoleWindowController : SceneComponent
{
    private const double SecondsToScroll = 1;

    [Content] private readonly Widget _stages = null!;
    [Content] private readonly Widget _pages = null!;
    [Content] private readonly Recipe _recipe = null!;
    [Content] private readonly Widget _starburst = null!;
    [Content] private readonly StarburstRegionPortrait _region = null!;
    [Content] private readonly Button _blackHoleUpgrade = null!;
    [Content] private readonly Widget _blockFirstUpgrade = null!;

    [Service] private readonly BlackHoleManager _blackHoles = null!;
    [Service] private readonly BlackHoleUpgrades _growth = null!;
    [Service] private readonly StarburstRegionMediator _regions = null!;
    [Service] private readonly Tweens _tweens = null!;

    /// <summary>Whether the window shows the finished region instead of the next step. A number in between means that it scrolls from one to the other.</summary>
    private float Scrolled
    {
        // The two pages share the height, so 1 moves them up by half of it: at a height of 800 the
        // offset is -400.
        set => _pages.Offset = new Vector2(0, -value * _pages.Size.Y / 2);
    }

    protected override void Created()
    {
        _recipe.Changed += Refresh;
        _blackHoleUpgrade.Clicked += _growth.Upgrade;
    }

    protected override void Enabled()
    {
        // Must come before Show, which may scroll to the finished region at once.
        Scrolled = 0;
        if (_blackHoles.GetCurrentBlackHole() is { } blackHole) Show(blackHole);
        Refresh();
    }

    private void Show(BlackHoleData blackHole)
    {
        ShowStages(blackHole);
        _region.Region = _regions.GetDataFromSave(blackHole.UID)?.StructureType ?? StructureTypeEnum.None;
        if (_growth.IsGrown(blackHole)) ShowFinished(blackHole);
        var reward = _growth.GetReward(blackHole);
        _recipe.Show(CollectionUtils.ToWholeAmounts(_growth.GetPrice(blackHole)), reward);
        // GetReward is empty once the black hole has left its first state, and the starburst is
        // shown then.
        _starburst.Active = reward.Count == 0;
        _blockFirstUpgrade.Active = _growth.IsLocked(blackHole);
    }

    /// <summary>Scrolls to the finished region when the player opens the window for the first time after the last step.</summary>
    private void ShowFinished(BlackHoleData blackHole)
    {
        // Growth sets Progress to 0 and NoteShown raises it to 1, so 0 means that the player has
        // not seen the finished region yet. The check has to come before NoteShown, or the
        // scrolling would never play.
        if (blackHole.Progress > 0) Scrolled = 1;
        else _tweens.Value(0, 1, SecondsToScroll, part => Scrolled = part, WhileEnabled);
        _blackHoles.NoteShown(blackHole);
    }

    private void ShowStages(BlackHoleData blackHole)
    {
        var (state, needed) = ((int)blackHole.BlackHoleState, _growth.StarsNeeded);
        // Inactive stages are left out, so that the last visible one is the one without a gauge.
        var stages = _stages.Children.Where(static stage => stage.Active).ToList();
        foreach (var (index, stage) in stages.Index())
        {
            // The index starts at 0 and the states at 1, so state 2 marks the first two stages as
            // reached.
            stage.Find<Widget>("Reached").Active = index < state;
            stage.Find<Gauge>("Progress").Active = index + 1 < stages.Count;
            // Stages before the current one are full, later ones empty. With state 2, 4 stars
            // ended and 6 needed, the stages show 6, 4 and 0. Progress goes on counting past the
            // need, hence the Min.
            var progress = index + 1 < state ? needed : index + 1 == state ? Math.Min(blackHole.Progress, needed) : 0;
            stage.Find<Gauge>("Progress").Value = (float)progress / needed;
            stage.Find<Label>("ProgressText").Text = $"{progress} / {needed}";
        }
    }

    private void Refresh() => _blackHoleUpgrade.Interactable = _blackHoles.GetCurrentBlackHole() is { } blackHole && _growth.CanGrow(blackHole);
}
