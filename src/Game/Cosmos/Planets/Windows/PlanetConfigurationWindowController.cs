namespace Quenvell.UI;

/// <summary>Lets the player design a planet: its size, and what each layer takes. The planet turns beside the window.</summary>
public sealed class PlanetConfigurationWindowController : SceneComponent, IOpenedBy<PlanetConfigurationWindowSignal>
{
    public const int TachyonCost = 20;

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly StepSlider _category = null!;
    [Content] private readonly TabBar _layers = null!;
    [Content] private readonly Label _layerName = null!;
    [Content] private readonly RequirementList _required = null!;
    [Content] private readonly Amounts _production = null!;
    [Content] private readonly Label _timeText = null!;
    [Content] private readonly Button _buildButton = null!;
    [Content] private readonly PriceButton _premiumButton = null!;
    [Content] private readonly Button _exitButton = null!;

    [Service] private readonly PlanetsSO _planets = null!;
    [Service] private readonly PlanetMediator _owned = null!;
    [Service] private readonly PlanetPreview _preview = null!;
    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly PlanetOrbits _orbits = null!;
    [Service] private readonly CameraManager _cameras = null!;
    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly PlayerHolds _holds = null!;

    private PlanetStage _stage = null!;
    private string _uid = "";
    private StructureTypeEnum _type;
    private int _premiumPrice;

    private PlanetSO Planet => _planets.Planets[_type];

    private PlanetElementData Category => Planet.PlanetElementData[_category.Step];

    /// <summary>The price of each layer.</summary>
    private List<Dictionary<ResourceTypeEnum, int>> Layers => Category.Layers;

    private int PremiumPrice => _tutorials.IsTutorialStarted || IsGift ? 0 : TachyonCost;

    /// <summary>The planet of the lesson costs nothing, also if the player leaves the lesson and builds it alone.</summary>
    private bool IsGift =>
        !_tutorials.IsTutorialDone(TutorialTypeEnum.PlanetIntroductionTutorial) && _owned.GetDataFromSave().TrueForAll(static planet => planet.IsSlot);

    private bool CanBuild => Layers.TrueForAll(CanPay);

    public void Open(PlanetConfigurationWindowSignal signal)
    {
        _uid = signal.UID;
        _type = signal.PlanetType;
        (_title.Text, _note.Text) = (Planet.PlanetTitle, Planet.PlanetDescription);
        _category.Step = 0;
        _category.Show([.. Planet.PlanetElementData.Select(static category => category.CategoryName)]);
        ShowCategory();
        _stage.Open(_uid, Planet.PlanetElementData.Max(static category => category.Radius));
    }

    protected override void Created()
    {
        _stage = new PlanetStage(_preview, _orbits, _cameras, _camera, _holds, _signalBus);
        _category.Changed += _ => ShowCategory();
        _layers.Changed += ShowLayer;
        _buildButton.Clicked += Build;
        _premiumButton.Clicked += BuildAtOnce;
        _exitButton.Clicked += Return;
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        _signalBus.Fire(new ChangeStateReturnToGalaxyButtonSignal { State = false });
        Refresh();
    }

    /// <summary>A lesson may begin or end while the window is open.</summary>
    protected override void Updated()
    {
        if (_premiumPrice != PremiumPrice) Refresh();
    }

    /// <summary>Gives the camera back, however the window is closed.</summary>
    protected override void Disabled()
    {
        _stage.Close();
        _signalBus.Fire(new ChangeStateReturnToGalaxyButtonSignal { State = true });
    }

    private bool CanPay(Dictionary<ResourceTypeEnum, int> layer) => _wallet.CheckIfPlayerHasRequiredResources(layer);

    private void ShowCategory()
    {
        _preview.Show(_uid, _type, _category.Step, Category.Radius);
        _production.Show(CollectionUtils.ToAmounts(Category.ResourcesProduction), "+");
        _timeText.Text = TimeUtils.ToHoursMinutesSecondsColonSeparatedTime(Category.BuildTime);
        _layers.Select(0);
        Refresh();
    }

    private void ShowLayer(int layer)
    {
        _layerName.Text = Planet.PlanetLayers[layer] + " Required";
        _required.Show(Layers[layer]);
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

        _buildButton.Interactable = CanBuild;
        _premiumPrice = PremiumPrice;
        _premiumButton.Show(ResourceTypeEnum.Tachyon, _premiumPrice);
    }

    /// <summary>The player must own the price of every layer, but pays only for the selected one.</summary>
    private void Build()
    {
        if (CanBuild && _wallet.TryPay(Layers[_layers.Selected])) Create();
    }

    private void BuildAtOnce()
    {
        if (PremiumPrice == 0 || _wallet.TryPay(ResourceTypeEnum.Tachyon, PremiumPrice)) Create();
    }

    private void Create()
    {
        _signalBus.Fire(new CreatePlanetSignal { UID = _uid, StructureType = _type, CategoryIndex = _category.Step });
        Close();
    }

    private void Return()
    {
        Close();
        _signalBus.Fire(new PlanetTypeSelectWindowSignal { UID = _uid });
    }

    private void Close() => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.PlanetConfigurationWindow));
}
