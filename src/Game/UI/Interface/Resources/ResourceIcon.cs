namespace Quenvell.UI;

public sealed class ResourceIcon : WidgetComponent<Image>
{
    [Service] private readonly AssetsManager _assets = null!;

    public ResourceTypeEnum Resource
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>Shows the icon of the resource, or hides the image if there is none.</summary>
    public void Show(ResourceTypeEnum resource)
    {
        Object.Active = resource != ResourceTypeEnum.None;
        Resource = resource;
    }

    protected override void Created() => Show();

    private void Show()
    {
        // Content sets the resource before the component has its services.
        if (_assets is not null && Resource != ResourceTypeEnum.None) Widget.Sprite = _assets.GetIcon(Resource);
    }
}
