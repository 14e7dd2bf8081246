namespace Quenvell.UI;

/// <summary>Lets the player design a planet: its size, and the price of each layer. The planet turns beside the window.</summary>
public sealed class PlanetConfigurationWindowController : SceneComponent, IOpenedBy<PlanetConfigurationWindowSignal>
{
    public const int TachyonCost = 20;

    /// <summary>How far the planet turns when it is dragged by one unit of the window. Its surface then stays under the pointer.</summary>
    private const float TurnPerUnit = 0.002f;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Widget _choices = null!;
    [Content] private readonly StepSlider _category = null!;
    [Content] private readonly TabBar _layers = null!;
    [Content] private readonly Label _layerName = null!;
    [Content] private readonly Label _layerNote = null!;
    [Content] private readonly RequirementList _required = null!;
    [Content] private readonly Label _cycle = null!;
    [Content] private readonly Amounts _production = null!;
    [Content] private readonly Amounts _running = null!;
    [Content] private readonly Label _timeText = null!;
    [Content] private readonly PriceButton _buildButton = null!;
    [Content] private readonly Widget _buildStep = null!;
    [Content] private readonly PriceButton _premiumButton = null!;
    [Content] private readonly Button _exitButton = null!;
    [Content] private readonly Turntable _ball = null!;

    [Service] private readonly PlanetsSO _planets = null!;
    [Service] private readonly PlanetPreview _preview = null!;
    [Service] private readonly PlanetPrices _prices = null!;
    [Service] private readonly PlanetSources _sources = null!;
    [Service] private readonly ShortSupply _supply = null!;
    [Service] private readonly SizeAdvice _sizes = null!;
    [Service] private readonly PlanetMediator _places = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly FirstPlanet _first = null!;
    [Service] private readonly Styles _styles = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly PlanetOrbits _orbits = null!;
    [Service] private readonly CameraManager _cameras = null!;
    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly PlayerHolds _holds = null!;

    private PlanetStage _stage = null!;
    private Dictionary<ResourceTypeEnum, string> _lacks = [];
    private string _uid = "";
    private StructureTypeEnum _type;
    private int? _wantedSize;
    private int _premiumPrice;

    /// <summary>Whether the player has chosen the layer themselves. It then stays when they change the size.</summary>
    private bool _isLayerChosen;

    private PlanetSO Planet => _planets.Planets[_type];

    private PlanetElementData Category => Planet.PlanetElementData[_category.Step];

    /// <summary>The price of each layer.</summary>
    private List<Dictionary<ResourceTypeEnum, int>> Layers => _prices.GetLayers(Category);

    private int PremiumPrice => _first.IsFree ? 0 : TachyonCost;

    private bool IsGift => PremiumPrice == 0;

    /// <summary>The layer that the player pays shows on the planet. A gift has no such layer.</summary>
    private int MainLayer => IsGift ? 0 : _layers.Selected + 1;

    private bool CanBuild => _sources.CanPay(Category);

    public void Open(PlanetConfigurationWindowSignal signal)
    {
        _uid = signal.UID;
        _type = signal.PlanetType;
        _lacks = _supply.Find();
        (_title.Text, _note.Text) = (Planet.PlanetTitle, Planet.PlanetDescription);
        _category.Step = 0;
        _category.Show([.. Planet.PlanetElementData.Select(NameSize)]);
        _category.Step = _sizes.Find(_places.GetDataFromSave(_uid), _type, _lacks);
        _wantedSize = signal.IsWanted ? _category.Step : null;
        _isLayerChosen = false;
        ShowCategory();
        _stage.Open(_uid, Planet.PlanetElementData.Max(static category => category.Radius));
    }

    protected override void Created()
    {
        _stage = new PlanetStage(_preview, _orbits, _cameras, _camera, _holds, _signalBus);
        _category.Changed += _ => ShowCategory();
        _layers.Changed += ShowLayer;
        foreach (var layer in _layers.Object.Children) ((Button)layer).Clicked += () => _isLayerChosen = true;
        _buildButton.Clicked += Build;
        _premiumButton.Clicked += BuildAtOnce;
        _exitButton.Clicked += Return;
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    /// <summary>The lesson may end while the window is open, and the planet is no longer free then.</summary>
    protected override void Updated()
    {
        if (_premiumPrice != PremiumPrice) Refresh();
        _preview.Turned = _ball.Turned * TurnPerUnit;
    }

    /// <summary>Gives the camera back, however the window is closed.</summary>
    protected override void Disabled() => _stage.Close();

    private bool CanPay(Dictionary<ResourceTypeEnum, int> layer) => _wallet.CheckIfPlayerHasRequiredResources(layer);

    /// <summary>Highlights the size that helps a mission most, as in "Super-Earth: +200 Nickel".</summary>
    private string NameSize(PlanetElementData size) => _sources.FindBestYield(Planet, size) is var (resource, amount)
        ? $"<color=Gold>{size.CategoryName}: +{ResourceTexts.Tell(resource, amount)}"
        : size.CategoryName;

    private void ShowCategory()
    {
        _cycle.Text = $"Brings every {TimeUtils.ToLength(Planet.ProductionTime)}";
        _production.Show(CollectionUtils.ToAmounts(Category.ResourcesProduction), "+");
        _running.Show(CollectionUtils.ToAmounts(Category.ResourcesRequired));
        _timeText.Text = TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(Category.BuildTime);
        if (!_isLayerChosen) _layers.Select(Layers.IndexOf(_sources.FindEasiest(Category, _lacks)));
        Refresh();
    }

    private void ShowLayer(int layer)
    {
        _preview.Show(_uid, _type, _category.Step, Category.Radius, MainLayer);
        _layerName.Text = Planet.PlanetLayers[layer] + " Required";
        _layerNote.Text = !CanBuild ? "First have enough for all layers"
            : _sources.TellSaved(Layers[layer]) is { Length: > 0 } saved ? saved
            : TellPart(Layers[layer]);
        _required.Show(Layers[layer]);
        _buildButton.Show(CollectionUtils.ToAmounts(Layers[layer]));
    }

    /// <summary>Says which part of the player's stock the price takes, as in "12% of your iron".</summary>
    private string TellPart(Dictionary<ResourceTypeEnum, int> price)
    {
        var (resource, part) = price.Select(cost => (cost.Key, Part: cost.Value / _wallet.ReturnResourceValue(cost.Key))).MaxBy(static cost => cost.Part);
        return ResourceTexts.TellPart(resource, part);
    }

    private void Refresh()
    {
        if (_uid.Length == 0) return;
        var layers = Layers;
        foreach (var (place, tab) in _layers.Object.Children.Index())
        {
            tab.Active = place < layers.Count;
            if (tab.Active) tab.Get<Condition>()!.Show(Planet.PlanetLayers[place], CanPay(layers[place]));
        }

        _buildStep.Active = _category.Step == _wantedSize;
        _buildButton.IsLocked = !CanBuild;
        _buildButton.Object.Get<Refusal>()!.Reason = TellLack();
        _premiumPrice = PremiumPrice;
        _premiumButton.Show(_premiumPrice > 0 ? new Dictionary<ResourceTypeEnum, double> { [ResourceTypeEnum.Tachyon] = _premiumPrice } : []);
        _premiumButton.IsSpare = CanBuild && _premiumPrice > 0;
        _premiumButton.AsksFirst = _premiumPrice > 0;
        ShowLayer(_layers.Selected);
        ShowTerms();
    }

    /// <summary>
    /// Names the layer that needs the most of a resource that is missing, as in "Crust still lacks 80 oxygen". Empty if nothing is missing.
    /// </summary>
    private string TellLack()
    {
        var (resource, _) = Layers.SelectMany(static layer => layer).FirstOrDefault(cost => cost.Value > _wallet.ReturnResourceValue(cost.Key));
        if (resource == ResourceTypeEnum.None) return "";
        var most = Layers.MaxBy(layer => layer.GetValueOrDefault(resource))!;
        return $"{Planet.PlanetLayers[Layers.IndexOf(most)]} still lacks "
            + ResourceTexts.Tell(resource, Math.Ceiling(most[resource] - _wallet.ReturnResourceValue(resource)));
    }

    /// <summary>A free planet is always small, and needs only one button.</summary>
    private void ShowTerms()
    {
        _choices.Active = _buildButton.Object.Active = !IsGift;
        var button = _premiumButton.Widget;
        button.Get<PressedByKeys>()!.IsOff = !IsGift;
        button.Grow = IsGift ? 1 : 0;
        button.Find<Label>("Text").Text = IsGift ? "Build for free" : "Skip materials";
        _styles.Apply(button, IsGift ? "premium.gift" : _premiumButton.IsSpare ? "premium.spare" : "premium");
    }

    /// <summary>The player must own the price of every layer, but pays only for the selected one.</summary>
    private void Build()
    {
        if (CanBuild && _wallet.TryPay(Layers[_layers.Selected])) Create();
    }

    private void BuildAtOnce()
    {
        if (IsGift || _wallet.TryPay(ResourceTypeEnum.Tachyon, PremiumPrice)) Create();
    }

    private void Create()
    {
        _signalBus.Fire(new CreatePlanetSignal { UID = _uid, StructureType = _type, CategoryIndex = _category.Step, Layer = MainLayer });
        Close();
    }

    private void Return()
    {
        Close();
        _signalBus.Fire(new PlanetTypeSelectWindowSignal { UID = _uid, Left = _type });
    }

    private void Close() => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.PlanetConfigurationWindow));
}
