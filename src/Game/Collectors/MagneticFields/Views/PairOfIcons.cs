namespace Quenvell.UI;

internal static class PairOfIcons
{
    /// <summary>Shows the icons of one or two resources. With one resource, the second image is hidden.</summary>
    public static void ShowIcons(this AssetsManager assets, ResourceTypeEnum[] resources, Image first, Image second)
    {
        first.Sprite = assets.GetIcon(resources.FirstOrDefault());
        second.Active = resources.Length > 1;
        if (second.Active) second.Sprite = assets.GetIcon(resources[1]);
    }
}
