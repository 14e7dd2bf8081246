namespace Quenvell.UI;

/// <summary>What was promised, seen alive if it is a planet.</summary>
public sealed class PromisePicture : SceneComponent
{
    [Content] private readonly Image _planet = null!;
    [Content] private readonly ResourceIcon _resource = null!;
    [Content] private readonly Image _sign = null!;

    public void Show(Promise promise)
    {
        _planet.Active = promise.Planet is not null;
        _resource.Object.Active = !_planet.Active && promise.Resource != ResourceTypeEnum.None;
        _sign.Active = !_planet.Active && !_resource.Object.Active;
        _resource.Resource = promise.Resource;
        _sign.Sprite = new NamedSprite(promise.Kind == PromiseKindEnum.Building ? "hammer" : "rocket");
        if (promise.Planet is not { } planet) return;
        var portrait = _planet.Get<PlanetPortrait>()!;
        (portrait.Planet, portrait.Settlement, portrait.Growth) = (planet.StructureType, promise.People, promise.Growth);
        portrait.Lamps = promise.People == CivilizationTypeEnum.None ? 0 : SettlementPainter.LampsAt(promise.Growth);
    }
}
