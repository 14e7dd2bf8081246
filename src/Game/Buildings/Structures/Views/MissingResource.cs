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
    private double _owned;

    /// <summary>It turns red when the player has nothing more of it.</summary>
    public bool Warns { get; set; }

    /// <summary>Before it stands how much the player has, for what he reads nowhere else.</summary>
    public bool TellsOwned { get; set; }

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

    protected override void Updated()
    {
        var owned = _wallet.ReturnResourceValue(_icon.Resource);
        _text.Colour = Warns && _shown > 0 && owned < 1 ? Palette.Red : Palette.Text;
        if (TellsOwned && owned != _owned) Write(_shown);
    }

    private void Write(double amount)
    {
        (_shown, _owned) = (amount, _wallet.ReturnResourceValue(_icon.Resource));
        var price = NumberUtils.ToShortScale(amount);
        _text.Text = TellsOwned && amount > 0
            ? $"<small><color={(_owned < amount ? "Red" : "Green")}>{NumberUtils.ToShortScale(_owned)}</color> / </small>{price}"
            : price;
    }
}
