namespace Quenvell.UI;

/// <summary>Buttons for tabs, one of which is selected. If the content names pages, the page with the same index is shown.</summary>
public sealed class TabBar : SceneComponent
{
    [Content] private readonly SceneObject[] _pages = [];

    [Service] private readonly Styles _styles = null!;

    /// <summary>Raised with the index of the selected tab.</summary>
    public event Action<int>? Changed;

    public int Selected { get; private set; }

    public void Select(int tab)
    {
        Selected = tab;
        Show();
        Changed?.Invoke(tab);
    }

    protected override void Created()
    {
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var tab = i;
            ((Button)Object.Children[i]).Clicked += () => Select(tab);
        }

        Show();
    }

    private void Show()
    {
        for (var i = 0; i < Object.Children.Count; i++) _styles.Apply(Object.Children[i], i == Selected ? "tab.selected" : "tab");
        for (var i = 0; i < _pages.Length; i++) _pages[i].Active = i == Selected;
    }
}
