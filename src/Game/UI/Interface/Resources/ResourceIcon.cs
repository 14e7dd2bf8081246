namespace Quenvell.UI;

public sealed class ResourceIcon : WidgetComponent<Image>
{
    private AssetsManager? _assets;

    public ResourceTypeEnum Resource
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    public void Init(AssetsManager assets)
    {
        _assets = assets;
        Show();
    }

    /// <summary>Shows the icon of the resource, or hides the image if there is none.</summary>
    public void Show(ResourceTypeEnum resource)
    {
        Object.Active = resource != ResourceTypeEnum.None;
        Resource = resource;
    }

    private void Show()
    {
        if (_assets is not null && Resource != ResourceTypeEnum.None) Widget.Sprite = _assets.GetIcon(Resource);
    }
}
