/*
 * Chooses one of four images for a promise and hides the others. The planet's portrait is filled
 * last, and only if the promise has a planet.
 */
namespace Quenvell.UI;

/// <summary>The picture for a promise. Planets and black holes are shown in motion.</summary>
public sealed class PromisePicture : SceneComponent
{
    [Content] private readonly Image _planet = null!;
    [Content] private readonly Image _blackHole = null!;
    [Content] private readonly Image _resource = null!;
    [Content] private readonly Image _sign = null!;

    public void Show(Promise promise)
    {
        // The order matters: a black hole with a planet shows the planet. Products and supplies
        // skip it, so a wanted product with a planet shows its resource instead.
        var shown = promise switch
        {
            { Planet: not null, Kind: not (PromiseKindEnum.Product or PromiseKindEnum.Supply) } => _planet,
            { Kind: PromiseKindEnum.BlackHole } => _blackHole,
            { Resource: not ResourceTypeEnum.None } => _resource,
            _ => _sign,
        };
        foreach (var picture in (Image[])[_planet, _blackHole, _resource, _sign]) picture.Active = picture == shown;
        _resource.Get<ResourceIcon>()!.Resource = promise.Resource;
        // Set even while another image is shown. Kinds without a sign of their own get the rocket.
        _sign.Sprite = new NamedSprite(promise.Kind switch
        {
            PromiseKindEnum.Building => "hammer",
            PromiseKindEnum.Universe => "target",
            PromiseKindEnum.Star => "star",
            PromiseKindEnum.Letter => "mail",
            PromiseKindEnum.Upgrade => "up",
            PromiseKindEnum.Wound => "heart",
            _ => "rocket",
        });
        // Without a planet the portrait keeps its former content, which stays hidden because the
        // first case above requires a planet.
        if (promise.Planet is not { } planet) return;
        var portrait = _planet.Get<PlanetPortrait>()!;
        portrait.Show(planet);
        portrait.Settlement = promise.People;
    }
}
