namespace Quenvell.Game;

/// <summary>Provides the pictures of pages. Only the portrait of the page that was requested last is active.</summary>
public sealed class PagePictures : SceneComponent
{
    [Service] private readonly AssetsManager _assets = null!;

    public Sprite IconOf(CompendiumPage page) => page.Resource == ResourceTypeEnum.None ? new NamedSprite(page.Icon) : _assets.GetIcon(page.Resource);

    public Sprite PictureOf(CompendiumPage page)
    {
        foreach (var child in Object.Children) child.Active = child.Name == page.Portrait;
        return page.Formula.Length > 0 ? new FormulaSprite(page.Formula)
            : Object.Find(page.Portrait) is Image portrait ? portrait.Sprite!
            : IconOf(page);
    }
}
