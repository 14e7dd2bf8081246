/*
 * Fills the upgrade window of the current black hole. On enabling, it sets which parts are
 * visible, writes the texts, price and reward once, and then calls Refresh for what can change
 * while the window is open. Refresh runs again at each change of the recipe and sets the progress,
 * the stage pictures and the button. The click goes straight to BlackHoleUpgrades, so this class
 * only decides whether the button can be pressed.
 */
namespace Quenvell.UI;

/// <summary>Shows how far the current black hole has grown, and sells its next step.</summary>
public sealed class UpgradeBlackHoleWindowController : SceneComponent
{
    /// <summary>Opacity of what the black hole can still become.</summary>
    private const float Ahead = 0.6f;

    /// <summary>The picture of the region has no room for more of its products.</summary>
    private const int MostProducts = 4;

    private static readonly Colour Missing = Colour.Rgb(0xFF9BAB);

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Milestones _ladder = null!;
    [Content] private readonly Widget _stages = null!;
    [Content] private readonly Label _progressText = null!;
    [Content] private readonly Recipe _recipe = null!;
    [Content] private readonly Label _outcome = null!;
    [Content] private readonly StarburstRegionPortrait _region = null!;
    [Content] private readonly Amounts _yield = null!;
    [Content] private readonly Button _blackHoleUpgrade = null!;
    [Content] private readonly Widget _nextStep = null!;

    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly BlackHoleUpgrades _growth = null!;
    [Service] private readonly StarburstRegionMediator _regions = null!;
    [Service] private readonly RegionYields _yields = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly GuidedWay _way = null!;

    protected override void Created()
    {
        _recipe.Changed += Refresh;
        _blackHoleUpgrade.Clicked += _growth.Upgrade;
    }

    protected override void Enabled()
    {
        var blackHole = _blackHoles.GetCurrentBlackHole();
        // This must come before Show, which reads the recipe's active state to decide on the
        // region's picture. A fully grown black hole has no next price.
        _recipe.Object.Active = blackHole is not null && !_growth.IsGrown(blackHole);
        // Without a black hole, Show doesn't run, so the picture has to be hidden here.
        _region.Object.Active = false;
        _nextStep.Active = blackHole is not null && _way.LeadsTo(blackHole.WorldPosition);
        if (blackHole is not null) Show(blackHole);
        // Comes after Show, because the button depends on whether the recipe just shown is
        // covered.
        Refresh();
    }

    private void Show(BlackHoleData blackHole)
    {
        _title.Text = _growth.IsTwoStep(blackHole) ? BlackHoleUpgrades.NameOf(blackHole.BlackHoleState) : _stars.GetNameOf(blackHole);
        _note.Text = _growth.TellGain(blackHole);
        _blackHoleUpgrade.Find<Label>("Text").Text = blackHole.BlackHoleState == BlackHoleStateEnum.BlackHole ? "Make it supermassive" : "Make it central";
        var reward = _growth.GetReward(blackHole.BlackHoleState);
        // An empty reward on the last step means that the region itself is the outcome, so only
        // its name stands here.
        _outcome.Text = !_growth.IsLastStep(blackHole) ? "Brings"
            : reward.Count > 0 ? "Opens a starburst region and brings"
            : "Starburst <small>REGION</small>";
        _recipe.Show(CollectionUtils.ToWholeAmounts(_growth.GetPrice(blackHole)), reward);
        var region = _regions.GetDataFromSave(blackHole.UID);
        _region.Region = region?.StructureType ?? default;
        _region.Home = region?.WorldPosition ?? default;
        // The picture takes the place of the reward, so it appears only if there is a price but no
        // reward.
        _region.Object.Active = _recipe.Object.Active && reward.Count == 0;
        _yield.Show(region is null ? [] : CollectionUtils.ToAmounts(_yields.Find(region).Take(MostProducts)), "+");
    }

    /// <param name="present">Number of stages that the black hole has reached.</param>
    /// <param name="open">Number of stages that it has reached or can reach now.</param>
    private void ShowStages(int present, int open)
    {
        foreach (var (index, stage) in _stages.Children.Index())
        {
            // With present 1 and open 2, pictures 0 and 1 are opaque and unlocked, picture 2 is
            // faded and locked, and picture 0 is marked as the current one.
            stage.Find<Image>("Picture").Alpha = index < open ? 1 : Ahead;
            stage.Find<Image>("Lock").Active = index >= open;
            stage.Find<Widget>("Here").Active = stage.Find<Widget>("Owned").Active = index == present - 1;
        }
    }

    private void Refresh()
    {
        if (_blackHoles.GetCurrentBlackHole() is not { } blackHole)
        {
            _blackHoleUpgrade.Interactable = false;
            return;
        }

        var needed = _growth.StarsNeeded;
        // Surplus stars are cut off, so that the ladder can't run past the next step.
        var progress = Math.Min(blackHole.Progress, needed);
        var isGrown = _growth.IsGrown(blackHole);
        // The factor 0.99 keeps the ladder just below the next step until the upgrade is made. In
        // state 1 with 3 of 4 stars it gives 0 + 0.99 * 3 / 4, about 0.74.
        _ladder.Reached = (int)blackHole.BlackHoleState - 1 + (isGrown ? 0 : 0.99f * progress / needed);
        _progressText.Text = _growth.TellNeed(blackHole);
        _progressText.Colour = isGrown || _growth.HasEnoughStars(blackHole) ? Palette.Text : Missing;
        _blackHoleUpgrade.Interactable = _growth.HasEnoughStars(blackHole) && _recipe.IsCovered;
        var present = (int)blackHole.BlackHoleState;
        // The next stage counts as open only when both stars and price are there.
        ShowStages(present, open: _blackHoleUpgrade.Interactable ? present + 1 : present);
    }
}
