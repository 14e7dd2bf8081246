namespace Quenvell.UI;

/// <summary>How much of a resource a building site still needs. It counts down as something is delivered. A press tells where there is more.</summary>
public sealed class MissingResource : SceneComponent
{
    private const double Seconds = 1;

    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _text = null!;

    private ResourcesMediator _wallet = null!;
    private Tweens _tweens = null!;
    private Tween? _counting;
    private double _shown;

    /// <summary>It turns red when the player has nothing more of it.</summary>
    public bool Warns { get; set; }

    public void Init(ResourcesMediator wallet, Tweens tweens) => (_wallet, _tweens) = (wallet, tweens);

    public void Show(ResourceTypeEnum resource, int amount)
    {
        var details = Object.Get<IconTextBox>()!;
        (details.ResourceType, details.MissingResource) = (resource, _wallet.ReturnResourceValue(resource) - amount);
        _counting?.Stop();
        if (resource != _icon.Resource)
        {
            _icon.Resource = resource;
            Write(amount);
        }
        else if (amount != _shown)
        {
            var from = _shown;
            _counting = _tweens.Value(0, 1, Seconds, part => Write(Math.Round(double.Lerp(from, amount, part))), Object.Lifetime);
        }
    }

    protected override void Updated() =>
        _text.Colour = Warns && _shown > 0 && _wallet.ReturnResourceValue(_icon.Resource) < 1 ? Palette.Red : Palette.Text;

    private void Write(double amount) => _text.Text = NumberUtils.ToShortScale(_shown = amount);
}
