namespace Quenvell.UI;

/// <summary>
/// Shows how much of a resource a building site still needs, and when a machine will have made more of it. The number counts down after a delivery. A click
/// tells where to get more.
/// </summary>
public sealed class MissingResource : SceneComponent
{
    private const double Seconds = 1;

    [Content] private readonly ResourceIcon _icon = null!;
    [Content] private readonly Label _text = null!;
    [Content] private readonly Widget _made = null!;
    [Content] private readonly TimerText _madeIn = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly Machines _machines = null!;
    [Service] private readonly Tweens _tweens = null!;

    private Tween? _counting;
    private BlueprintMachine? _maker;
    private double _shown;
    private double _owned;

    /// <summary>Whether the number turns red when the player has nothing left of the resource and no machine is making it.</summary>
    public bool Warns { get; set; }

    /// <summary>Whether the amount that the player owns is shown too, for resources whose balance isn't visible elsewhere.</summary>
    public bool TellsOwned { get; set; }

    public void Show(ResourceTypeEnum resource, int amount)
    {
        var details = Object.Get<IconTextBox>()!;
        details.ResourceType = resource;
        details.MissingResource = _wallet.ReturnResourceValue(resource) - amount;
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
        var maker = owned < _shown ? _machines.FindMaker(_icon.Resource) : null;
        _text.Colour = Warns && _shown > 0 && owned < 1 && maker is null ? Palette.Red : Palette.Text;
        if (maker != _maker) ShowMaker(maker);
        else if (TellsOwned && owned != _owned) Write(_shown);
    }

    private void ShowMaker(BlueprintMachine? maker)
    {
        _maker = maker;
        _made.Active = maker is not null;
        if (maker is not null) _madeIn.Show($"{maker.Structure}", maker.Timer);
        Write(_shown);
    }

    private void Write(double amount)
    {
        _shown = amount;
        _owned = _wallet.ReturnResourceValue(_icon.Resource);
        var price = NumberUtils.ToShortScale(amount);
        _text.Text = TellsOwned && amount > 0
            ? $"<small><color={(_owned >= amount ? "Green" : _maker is null ? "Red" : "Text")}>{NumberUtils.ToShortScale(_owned)}</color> / </small>{price}"
            : price;
    }
}
