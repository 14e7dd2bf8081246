namespace Quenvell.UI;

/// <summary>The lines of an upgrade window, as its content file lists them.</summary>
public sealed class UpgradeRows : SceneComponent
{
    /// <summary>Makes each line sell the upgrade that it is named after.</summary>
    public void Show<TUpgrade>(Func<TUpgrade, UpgradeOffer> offer) where TUpgrade : struct, Enum
    {
        foreach (var row in Object.Children) row.Get<UpgradeRow>()!.Show(offer(Enum.Parse<TUpgrade>(row.Name)));
    }
}
