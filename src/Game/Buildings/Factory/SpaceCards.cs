using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.UI;

/// <summary>The cards for stars and planets. They show what the next site costs and lead the player there.</summary>
public sealed class SpaceCards : SceneComponent
{
    [Content] private readonly ChoiceCard _star = null!;
    [Content] private readonly ChoiceCard _planet = null!;

    private SpaceGoals _goals = null!;
    private StarSites _sites = null!;
    private BlackHoleUpgrades _growth = null!;
    private PlanetMediator _planets = null!;
    private StoryMilestones _milestones = null!;
    private WayToSite _wayToSite = null!;
    private WayToPlanet _wayToOrbit = null!;
    private SignalBus _signalBus = null!;

    public void Init(
        SpaceGoals goals, StarSites sites, BlackHoleUpgrades growth, PlanetMediator planets, StoryMilestones milestones, WayToSite wayToSite,
        WayToPlanet wayToOrbit, SignalBus signalBus)
    {
        (_goals, _sites, _growth, _planets, _milestones) = (goals, sites, growth, planets, milestones);
        (_wayToSite, _wayToOrbit, _signalBus) = (wayToSite, wayToOrbit, signalBus);
    }

    protected override void Enabled()
    {
        var isOver = _growth.AreAllGrown && !_milestones.AreRegionsOpen;
        var site = _goals.FindSite(StarSite, FreeRegion, HungrySite);
        _star.Show("Star", "Burns, explodes and leaves its core", new Dictionary<ResourceTypeEnum, double>(), FindPrice(site));
        Lead(_star, site, isOver ? "More with the star formation epoch" : "Every site has its star", goal => _wayToSite.Take(goal.Place));
        var orbit = _goals.FindSite(FreeOrbit);
        _planet.Show("Planet", "Brings elements, and room for a people", new Dictionary<ResourceTypeEnum, double>(), new Dictionary<ResourceTypeEnum, int>());
        var taken = _planets.GetDataFromSave().Count > 0 ? "Every orbit has its planet" : "No star has a free orbit yet";
        Lead(_planet, orbit, taken, goal => _wayToOrbit.Visit(goal.Planet!));
    }

    /// <summary>Returns what the site still needs. A free region has no price yet.</summary>
    private Dictionary<ResourceTypeEnum, int> FindPrice(WayGoal? place) =>
        place?.Site is { } found
            ? _sites.GetMissing(found, _sites.CostMultiplier).Where(static cost => cost.Value > 0).ToDictionary()
            : [];

    private void Lead(ChoiceCard card, WayGoal? place, string instead, Action<WayGoal> go)
    {
        card.ActionText = "Go there";
        card.IsPaidLater = true;
        card.SetState(place is null ? GoalStateEnum.Locked : GoalStateEnum.Ready, instead);
        card.Chosen = () =>
        {
            _signalBus.Fire<CloseAllWindowsSignal>();
            go(place!.Value);
        };
    }
}
