/*
 * Presents one possible remnant, fixed by the picture, for the star passed to Show. Show decides
 * between the locked look and the buttons, and hands the price to the requirement list. Refresh
 * then keeps both buttons up to date, called when the list reports a change or when Updated
 * notices another premium price. Either button ends in TryBuild, which gets the star's UID
 * remembered by Show.
 */
namespace Quenvell.UI;

/// <summary>A remnant that a star can become, for resources or for tachyons.</summary>
public sealed class SupernovaRemnantOption : SceneComponent
{
    private const float Faded = 0.35f;

    [Content] private readonly SupernovaRemnantPortrait _picture = null!;
    [Content] private readonly Label _room = null!;
    [Content] private readonly Widget _required = null!;
    [Content] private readonly RequirementList _container = null!;
    [Content] private readonly Widget _buttons = null!;
    [Content] private readonly Button _button = null!;
    [Content] private readonly PriceButton _buttonPremium = null!;
    [Content] private readonly Widget _lock = null!;

    [Service] private readonly SupernovaRemnants _remnants = null!;
    [Service] private readonly StarMediator _stars = null!;

    private string _uid = "";
    /// <summary>
    /// The premium price shown last. Updated compares it with the current one, so the button is
    /// redrawn only after a change.
    /// </summary>
    private int _premiumPrice;

    public void Show(string star)
    {
        _uid = star;
        var orbits = _stars.GetSupernovaRemnantConfigurations()[_picture.Remnant].OrbitCount;
        _room.Text = orbits > 0 ? $"Room for {orbits} planets" : "";
        _lock.Active = !_remnants.IsOffered(star, _picture.Remnant);
        _buttons.Active = !_lock.Active;
        ((Widget)_picture.Object).Alpha = _lock.Active ? Faded : 1;
        // Requirements are visible only together with the buttons, so a locked option shows
        // neither.
        _required.Active = _container.Object.Active = _buttons.Active;
        _container.Show(_remnants.GetPrice(_picture.Remnant));
    }

    protected override void Created()
    {
        _container.Changed += Refresh;
        _button.Clicked += () => Build(isPremium: false);
        _buttonPremium.Clicked += () => Build(isPremium: true);
    }

    /// <summary>The price may change while the window is open, when a lesson begins.</summary>
    protected override void Updated()
    {
        if (_premiumPrice != _remnants.GetPremiumPrice(_picture.Remnant)) Refresh();
    }

    private void Build(bool isPremium) => _remnants.TryBuild(_uid, _picture.Remnant, isPremium);

    private void Refresh()
    {
        // Only the normal button depends on the covered requirements; the premium button just gets
        // its price.
        _button.Interactable = _container.IsCovered;
        _premiumPrice = _remnants.GetPremiumPrice(_picture.Remnant);
        _buttonPremium.Show(ResourceTypeEnum.Tachyon, _premiumPrice);
    }
}
