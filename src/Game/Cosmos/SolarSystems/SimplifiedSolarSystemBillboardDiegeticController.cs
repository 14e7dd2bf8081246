namespace Quenvell.UI;

/// <summary>Names the solar system that the player has come to and lets them enter it.</summary>
public sealed class SimplifiedSolarSystemBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly Button _enterButton = null!;
    [Content] private readonly Button _productionButton = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly PlanetMediator _planets = null!;
    [Service] private readonly WayToSystem _way = null!;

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
        _productionButton.Interactable = _planets.HasPlanets(UID);
    }

    protected override Vector3? FindPlace(string uid) =>
        _stars.GetDataFromSave(uid) is { } star && WayToSystem.IsOpen(star) ? star.StarPosition : null;

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.UID == UID && Object.Active) Show(UID);
    }

    private void Enter()
    {
        if (_stars.GetDataFromSave(UID) is { } star) _way.Take(star);
        Hide();
    }
}
