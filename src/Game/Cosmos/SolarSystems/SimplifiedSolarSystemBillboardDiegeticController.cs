namespace Quenvell.UI;

/// <summary>
/// Names the solar system that the player has come to and lets them enter it. The button is marked if their next goal is there, and then also leads them to it.
/// </summary>
public sealed class SimplifiedSolarSystemBillboardDiegeticController : BillboardDiegetic
{
    /// <summary>Radius of a star in the view of a sector, without its corona. The card's line ends there.</summary>
    private const float StarRadius = 70;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly StarGifts _gifts = null!;
    [Content] private readonly Button _enterButton = null!;
    [Content] private readonly Widget _mark = null!;
    [Content] private readonly Button _productionButton = null!;
    [Content] private readonly Widget _note = null!;
    [Content] private readonly Label _productionNote = null!;
    [Content] private readonly TimerText _time = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly WayToSystem _way = null!;
    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly TutorialManager _tutorials = null!;

    protected override float Radius => StarRadius;

    /// <summary>Seconds until the star begins to shine or burns out.</summary>
    private double SecondsLeft =>
        Math.Max(_timers.SecondsLeft(UID, CompletedActionTypeEnum.StarBuild), _timers.SecondsLeft(UID, CompletedActionTypeEnum.StarMaxLife));

    protected override void Created()
    {
        base.Created();
        _enterButton.Clicked += Enter;
        _productionButton.Clicked += () => SignalBus.Fire(new SolarSystemProductionWindowSignal { UID = UID });
        _time.Show(() => SecondsLeft);
        SignalBus.Subscribe<SimplifiedSolarSystemBillboardDiegeticActivateSignal>(signal => Show(signal.UID), Object.Lifetime);
        SignalBus.Subscribe<StructureBuildSignal>(OnBuild, Object.Lifetime);
    }

    protected override void Enabled()
    {
        if (_stars.GetDataFromSave(UID) is not { } star) return;
        var isLeft = star.SupernovaRemnantType != StructureTypeEnum.None;
        _title.Text = _stars.GetStarName(star.NameIndex);
        _starType.Text = StarTexts.ShortName(star.StarType) + (isLeft ? $", {StarTexts.Stage(star)}" : "");
        _gifts.Show(star);
        _productionButton.Interactable = _planets.HasPlanets(UID);
        _note.Active = !_productionButton.Interactable;
    }

    protected override void Updated()
    {
        if (_stars.GetDataFromSave(UID) is not { } star) return;
        Widget.Alpha = MakesWay() || (!StaysInPlace && IsOutOfSight(star.StarPosition)) ? 0 : 1;
        _mark.Active = _way.LeadsToGoal(star);
        // The times of the first stars depend on their lessons.
        _time.Object.Active = star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life && SecondsLeft > 0
            && _tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial);
        _productionNote.Text = star.CurrentStarState switch
        {
            StarStateEnum.Build when _time.Object.Active => "Shines in",
            StarStateEnum.Life when _time.Object.Active => "Burns out in",
            StarStateEnum.Build or StarStateEnum.Life => "It has to burn out first",
            StarStateEnum.Explosion or StarStateEnum.StarCore => "Its core waits for you", // The first stars leave nothing but their core.
            _ => "It needs a planet first",
        };
    }

    protected override Vector3? FindPlace(string uid) =>
        _stars.GetDataFromSave(uid) is { } star && WayToSystem.IsOpen(star) ? star.StarPosition : null;

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.UID == UID && Object.Active) Show(UID);
    }

    private void Enter()
    {
        if (_stars.GetDataFromSave(UID) is { } star) _way.Take(star, followsGoal: true);
        Hide();
    }
}
