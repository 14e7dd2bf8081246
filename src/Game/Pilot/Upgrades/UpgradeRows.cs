namespace Quenvell.UI;

/// <summary>The rows of an upgrade window, as listed in its content file.</summary>
public sealed class UpgradeRows : SceneComponent
{
    /// <summary>Connects each row with the upgrade that it is named after.</summary>
    public void Show<TUpgrade>(Func<TUpgrade, UpgradeOffer> offer) where TUpgrade : struct, Enum
    {
        foreach (var row in Object.Children) row.Get<UpgradeRow>()!.Show(offer(Enum.Parse<TUpgrade>(row.Name)));
    }
}
