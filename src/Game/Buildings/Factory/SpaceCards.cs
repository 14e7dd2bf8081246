/*
 * Finds the next goal for a star and for a planet, and turns each into a card that can be chosen
 * or a locked one with a reason. Enabled does the search once per showing, and Lead stores the
 * goal found in the card's handler. A choice therefore travels to the place that the card was
 * drawn for, without a new search.
 */
using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.UI;

/// <summary>The cards for stars and planets. They show what the next site costs and lead the player there.</summary>
public sealed class SpaceCards : SceneComponent
{
    [Content] private readonly ChoiceCard _star = null!;
    [Content] private readonly ChoiceCard _planet = null!;

    [Service] private readonly SpaceGoals _goals = null!;
    [Service] private readonly StarSites _sites = null!;
    [Service] private readonly BlackHoleUpgrades _growth = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly StoryMilestones _milestones = null!;
    [Service] private readonly WayToSite _wayToSite = null!;
    [Service] private readonly WayToPlanet _wayToOrbit = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Enabled()
    {
        // Only picks the text for the case that no site is found; a site that is found can be
        // chosen either way.
        var isOver = _growth.AreAllGrown && !_milestones.AreRegionsOpen;
        // The result may be a free region, which has no Site, so FindPrice returns an empty price
        // for it.
        var site = _goals.FindSite(StarSite, FreeRegion, HungrySite);
        _star.Show("Star", "Burns, explodes and leaves its core", new Dictionary<ResourceTypeEnum, double>(), FindPrice(site));
        Lead(_star, site, isOver ? "More with the star formation epoch" : "Every site has its star", goal => _wayToSite.Take(goal.Place));
        var orbit = _goals.FindSite(FreeOrbit);
        _planet.Show("Planet", "Brings elements, and room for a people", new Dictionary<ResourceTypeEnum, double>(), new Dictionary<ResourceTypeEnum, int>());
        // Tells two reasons for a missing orbit apart: with no planets at all, no orbit can have
        // been taken, so the text speaks of the stars instead.
        var taken = _planets.GetDataFromSave().Count > 0 ? "Every orbit has its planet" : "No star has a free orbit yet";
        Lead(_planet, orbit, taken, goal => _wayToOrbit.Visit(goal.Planet!));
    }

    /// <summary>Returns what the site still needs. A free region has no price yet.</summary>
    private Dictionary<ResourceTypeEnum, int> FindPrice(WayGoal? place) =>
        place?.Site is { } found
            ? _sites.GetMissing(found, _sites.CostMultiplier).Where(static cost => cost.Value > 0).ToDictionary()
            : [];

    /// <summary>
    /// Shared by both cards, which differ only in the goal, the text for a missing goal and the
    /// journey.
    /// </summary>
    private void Lead(ChoiceCard card, WayGoal? place, string instead, Action<WayGoal> go)
    {
        card.ActionText = "Go there";
        card.IsPaidLater = true;
        card.SetState(place is null ? GoalStateEnum.Locked : GoalStateEnum.Ready, instead);
        // Unwraps place, so it counts on a card without a goal not being chosen; such a card is
        // set to Locked above.
        card.Chosen = () =>
        {
            _signalBus.Fire<CloseAllWindowsSignal>();
            go(place!.Value);
        };
    }
}
