namespace Quenvell.UI;

/// <summary>A remnant that a star can become, for resources or for tachyons.</summary>
public sealed class SupernovaRemnantOption : SceneComponent
{
    private const float Faded = 0.35f;

    [Content] private readonly SupernovaRemnantPortrait _picture = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly RequirementList _container = null!;
    [Content] private readonly Widget _buttons = null!;
    [Content] private readonly Button _button = null!;
    [Content] private readonly PriceButton _buttonPremium = null!;
    [Content] private readonly Widget _lock = null!;

    [Service] private readonly SupernovaRemnants _remnants = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly UnmetPeoples _unmet = null!;
    [Service] private readonly HomelessPeoples _homeless = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private string _uid = "";
    private int _premiumPrice;

    public void Show(string star)
    {
        _uid = star;
        _lock.Active = !_remnants.IsOffered(star, _picture.Remnant);
        _buttons.Active = !_lock.Active;
        ((Widget)_picture.Object).Alpha = _lock.Active ? Faded : 1;
        _note.Text = (_remnants.GetOrbits(_picture.Remnant), _lock.Active) switch
        {
            (0, false) => $"Makes its region work for you<br>{_remnants.TellSaved(_picture.Remnant)}",
            (0, true) => "Only for the star in the region's middle",
            (_, true) when _stars.GetDataFromSave(star) is { StarType: StructureTypeEnum.StarPopulationIII } =>
                "Only for younger stars, which are born in the far regions",
            (_, true) => "Only for the stars that will circle this black hole",
            var (orbits, _) => $"Room for {orbits} planets<br>{TellAdvantage()}",
        };
        _container.Show(_remnants.GetPrice(_picture.Remnant));
    }

    protected override void Created()
    {
        _container.Changed += Refresh;
        _button.Clicked += () => Build(isPremium: false);
        _buttonPremium.Clicked += () => Build(isPremium: true);
        var keys = _button.Get<PressedByKeys>()!;
        keys.AsksFirst = _picture.Remnant != StructureTypeEnum.BlackHole; // A core that becomes one has no other choice.
        keys.Warning = "This is for good";
    }

    /// <summary>The price may change while the window is open, when a lesson begins.</summary>
    protected override void Updated()
    {
        if (_premiumPrice != _remnants.GetPremiumPrice(_picture.Remnant)) Refresh();
    }

    /// <summary>
    /// Names a people that can only live at such a remnant and has no place yet, and what it makes. If there is no such people, says what speaks against the
    /// remnant, or compares it with the other one.
    /// </summary>
    private string TellAdvantage()
    {
        var people = _unmet.FindStrangers().FirstOrDefault(kind =>
            kind.IsRequiredSupernovaRemnantCondition && kind.SupernovaRemnantType == _picture.Remnant && !_homeless.HasPlace(kind));
        if (people is not null)
        {
            var product = ResourceTexts.NameOf(people.CivilizationElementDataArray[0].ResourcesProduction.Keys.First(), 2);
            return $"<color=Gold>The only home for {people.Name}, who make {product}</color>";
        }

        if (_remnants.TellSaved(_picture.Remnant) is { Length: > 0 } saved) return saved;
        return _picture.Remnant == StructureTypeEnum.WhiteDwarf
            ? $"Saves {ResourceTexts.Tell(ResourceTypeEnum.Nucleon, _remnants.GetPrice(StructureTypeEnum.NeutronStar)[ResourceTypeEnum.Nucleon])}"
            : $"{_remnants.GetOrbits(_picture.Remnant) - _remnants.GetOrbits(StructureTypeEnum.WhiteDwarf)} more than a white dwarf";
    }

    private void Build(bool isPremium)
    {
        if (_remnants.TryBuild(_uid, _picture.Remnant, isPremium))
        {
            _signalBus.Fire(new UIFXPlayRewardSignal
            {
                Resources = [ResourceTypeEnum.StarCore],
                EmitterRect = isPremium ? _buttonPremium.Widget : _button,
            });
        }
    }

    private void Refresh()
    {
        _button.Interactable = _container.IsCovered;
        _premiumPrice = _remnants.GetPremiumPrice(_picture.Remnant);
        _buttonPremium.Widget.Find<Label>("Text").Text = _premiumPrice > 0 ? "or" : "Build ·";
        _buttonPremium.Show(ResourceTypeEnum.Tachyon, _premiumPrice);
        _buttonPremium.IsSpare = _container.IsCovered && _premiumPrice > 0;
        _buttonPremium.AsksFirst = _buttonPremium.Object.Get<PressedByKeys>()!.IsOff = _premiumPrice > 0;
        // Nobody should pay for what they can have as a gift.
        _button.Active = _premiumPrice > 0;
        _container.Object.Active = _buttons.Active && _button.Active;
    }
}
