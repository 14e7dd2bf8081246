namespace Corvamere.Engine;

/// <summary>Fills the widget that it belongs to with a copy of a template for each thing to show.</summary>
public sealed class ItemList : SceneComponent
{
    private Templates _templates = null!;

    /// <summary>The content key of a row.</summary>
    public string Template { get; set; } = "";

    /// <summary>How many rows are shown.</summary>
    public int Count { get; private set; }

    /// <summary>The rows that are shown; there may be hidden ones behind them.</summary>
    public IEnumerable<SceneObject> Rows => Object.Children.Take(Count);

    internal void Init(Templates templates) => _templates = templates;

    /// <summary>
    /// Shows these things in their order, each in a row of the kind that the template makes: an object or a component of it.
    /// Rows that exist are used again, so each must be set in full.
    /// </summary>
    public void Show<TRow, T>(IReadOnlyList<T> items, Action<TRow, T> show) where TRow : class
    {
        for (var i = 0; i < items.Count; i++)
        {
            var row = i < Object.Children.Count ? Object.Children[i] : _templates.Create(Template, Object);
            show(row.As<TRow>() ?? throw new ContentException($"{Template} makes no {typeof(TRow).Name}."), items[i]);
            row.Active = true;
        }

        for (var i = items.Count; i < Object.Children.Count; i++) Object.Children[i].Active = false;
        Count = items.Count;
    }
}
