namespace Quenvell.UI;

/// <summary>Shows what a building site still needs.</summary>
public sealed class SiteDiegetic : SceneComponent
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly ItemList _missing = null!;

    /// <summary>Whether large amounts are written out, such as 11000 instead of 11k.</summary>
    public bool WritesOut { get; set; }

    /// <param name="missing">The amounts that the site still needs.</param>
    public void Show(string title, IReadOnlyDictionary<ResourceTypeEnum, int> missing)
    {
        _title.Text = title;
        _missing.Show<MissingResource, KeyValuePair<ResourceTypeEnum, int>>([.. missing], (row, amount) => row.Show(amount.Key, amount.Value, WritesOut));
    }
}
