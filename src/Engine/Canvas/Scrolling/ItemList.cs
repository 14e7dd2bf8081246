namespace Corvamere.Engine;

/// <summary>Fills its widget with one row for each item, made from a template.</summary>
public sealed class ItemList : SceneComponent
{
    [Service] private readonly Templates _templates = null!;

    /// <summary>The content key of the template.</summary>
    public string Template { get; set; } = "";

    public int Count { get; private set; }

    /// <summary>The rows that are shown. Further children may be hidden.</summary>
    public IEnumerable<SceneObject> Rows => Object.Children.Take(Count);

    /// <summary>
    /// Shows the items in order. TRow is the object or component of the template that shows an item. Existing rows are used again, so <paramref name="show"/>
    /// must set everything.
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
