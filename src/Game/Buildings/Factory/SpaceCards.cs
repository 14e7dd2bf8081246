using static Quenvell.Game.SpaceGoalEnum;

namespace Quenvell.UI;

/// <summary>What the player builds in space, each on its place there, with the way to the next one.</summary>
public sealed class SpaceCards : SceneComponent
{
    [Content] private readonly ChoiceCard _star = null!;
    [Content] private readonly ChoiceCard _planet = null!;

    private SpaceGoals _goals = null!;
    private WayToSite _wayToSite = null!;
    private WayToPlanet _wayToOrbit = null!;
    private SignalBus _signalBus = null!;

    public void Init(SpaceGoals goals, WayToSite wayToSite, WayToPlanet wayToOrbit, SignalBus signalBus) =>
        (_goals, _wayToSite, _wayToOrbit, _signalBus) = (goals, wayToSite, wayToOrbit, signalBus);

    protected override void Enabled()
    {
        var site = _goals.FindSite(StarSite, FreeRegion, HungrySite);
        Show(_star, "Star", "Burns, explodes and leaves its core", "Every site has its star", site, goal => _wayToSite.Take(goal.Place));
        var orbit = _goals.FindSite(FreeOrbit);
        Show(_planet, "Planet", "Brings elements, and room for a people", "No star has a free orbit yet", orbit, goal => _wayToOrbit.Take(goal.Planet!));
    }

    private void Show(ChoiceCard card, string name, string note, string instead, WayGoal? place, Action<WayGoal> go)
    {
        card.Show(name, note, new Dictionary<ResourceTypeEnum, double>(), new Dictionary<ResourceTypeEnum, int>());
        card.ActionText = "Go there";
        card.SetState(place is null ? GoalStateEnum.Locked : GoalStateEnum.Ready, instead);
        card.Chosen = () =>
        {
            _signalBus.Fire(new CloseAllWindowsSignal());
            go(place!.Value);
        };
    }
}
