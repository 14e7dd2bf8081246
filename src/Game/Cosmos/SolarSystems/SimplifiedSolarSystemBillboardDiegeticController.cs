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
    [Content] private readonly Label _productionNote = null!;

    private StarMediator _stars = null!;
    private PlanetMediator _planets = null!;
    private WayToSystem _way = null!;

    protected override float Radius => StarRadius;

    public void Init(StarMediator stars, PlanetMediator planets, WayToSystem way) => (_stars, _planets, _way) = (stars, planets, way);

    protected override void Created()
    {
        base.Created();
        _enterButton.Clicked += Enter;
        _productionButton.Clicked += () => SignalBus.Fire(new SolarSystemProductionWindowSignal { UID = UID });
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
        _productionNote.Active = !_productionButton.Interactable;
    }

    protected override void Updated()
    {
        if (_stars.GetDataFromSave(UID) is not { } star) return;
        Widget.Alpha = MakesWay() || (!StaysInPlace && IsOutOfSight(star.StarPosition)) ? 0 : 1;
        _mark.Active = _way.LeadsToGoal(star);
        _productionNote.Text = star.CurrentStarState switch
        {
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
