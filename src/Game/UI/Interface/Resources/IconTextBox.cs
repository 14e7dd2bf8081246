namespace Quenvell.UI;

/// <summary>
/// The icon of a resource with a text. A press opens the details of the resource. In a carousel, a card at the side first moves to the middle.
/// </summary>
public sealed class IconTextBox : WidgetComponent<Button>
{
    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _text = null!;

    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public ResourceTypeEnum ResourceType { get; set; }

    /// <summary>The player's balance minus a price: negative if they can't afford it, 0 if there is no price.</summary>
    public double MissingResource { get; set; }

    /// <summary>Called when the player presses the box. If null, the details of the resource are opened.</summary>
    public Action? Chosen { get; set; }

    public void Show(ResourceTypeEnum resource, string text, double beyondPrice = 0)
    {
        ResourceType = resource;
        MissingResource = beyondPrice;
        _icon.Resource = resource;
        _text.Text = text;
    }

    protected override void Created()
    {
        Widget.Clicked += OnButtonClicked;
        if (ResourceType != ResourceTypeEnum.None) _icon.Resource = ResourceType;
    }

    protected override void Enabled() => Widget.CatchesPointer = _windows.GetWindow(WindowTypeEnum.ResourceDetailsWindow) is not null;

    private void OnButtonClicked()
    {
        if (Object.Parent is Carousel cards && cards.Choose(Object)) return;
        if (Chosen is not null)
        {
            Chosen();
            return;
        }

        if (ResourceType == ResourceTypeEnum.None) return;
        _signalBus.Fire(new ResourceDetailsWindowSignal { ResourceType = ResourceType, MissingResource = MissingResource });
    }
}
