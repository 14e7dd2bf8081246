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

    private void Write(double amount) => _text.Text = NumberUtils.ToShortScale(_shown = amount);
}
