/*
 * Shows the gifts and the end text that StarOutlook finds for a star in Build or Life, and for
 * other states hides its object without touching the old content.
 */
namespace Quenvell.UI;

/// <summary>Shows what a burning star will leave the player.</summary>
public sealed class StarGifts : SceneComponent
{
    [Content] private readonly ItemList _icons = null!;
    [Content] private readonly Label _end = null!;

    [Service] private readonly StarOutlook _outlook = null!;

    public void Show(StarData star)
    {
        Object.Active = star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life;
        if (!Object.Active) return;
        _icons.Show<ResourceIcon, ResourceTypeEnum>([.. _outlook.FindGifts(star)], static (icon, gift) => icon.Resource = gift);
        _end.Text = _outlook.TellEnd(star);
    }
}
