/*
 * Looks up the sprite each time the resource is set, and again on creation for a resource that was
 * set before the services were there.
 */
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

    protected override void Created() => Show();

    /// <summary>
    /// For None the widget keeps the sprite it has.
    /// </summary>
    private void Show()
    {
        // Content sets the resource before the component has its services.
        if (_assets is not null && Resource != ResourceTypeEnum.None) Widget.Sprite = _assets.GetIcon(Resource);
    }
}
