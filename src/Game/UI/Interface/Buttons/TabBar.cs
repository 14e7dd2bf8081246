namespace Quenvell.UI;

/// <summary>Buttons of which one is chosen. Where the content names pages, the one with the same number is shown.</summary>
public sealed class TabBar : SceneComponent
{
    [Content] private readonly SceneObject[] _pages = [];

    private Styles _styles = null!;

    /// <summary>Another tab is chosen.</summary>
    public event Action<int>? Changed;

    public int Selected { get; private set; }

    public void Init(Styles styles) => _styles = styles;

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
