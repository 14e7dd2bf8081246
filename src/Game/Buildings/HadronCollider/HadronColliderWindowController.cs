namespace Quenvell.UI;

/// <summary>Lets the player choose what the collider or the mixer makes, and how much of it.</summary>
public sealed class HadronColliderWindowController : SceneComponent, IOpenedBy<ParticleColliderWindowSignal>
{
    private const int AsManyAsPossible = 0;

    /// <summary>The portions of each step of the slider.</summary>
    private static readonly int[] Steps = [1, 5, 10, 50, AsManyAsPossible];

    private static readonly string[] ColliderModels = ["HadronCollider/Collider", "HadronCollider/Nozzle", "HadronCollider/NozzleBarrel"];
    private static readonly string[] MixerModels = ["Mixer/Table"];

    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _note = null!;
    [Content] private readonly Carousel _cards = null!;
    [Content] private readonly Widget _nothing = null!;
    [Content] private readonly StepSlider _amount = null!;
    [Content] private readonly Recipe _recipe = null!;
    [Content] private readonly Button _startButton = null!;

    private Machines _machines = null!;
    private ResourcesMediator _wallet = null!;
    private MachineLessons _lessons = null!;
    private SignalBus _signalBus = null!;
    private BlueprintMachine _machine = null!;
    private List<BlueprintSO> _blueprints = [];

    private BlueprintSO? Chosen => _blueprints.Count > 0 ? _blueprints[Math.Clamp(_cards.Focus, 0, _blueprints.Count - 1)] : null;

    public void Init(Machines machines, ResourcesMediator wallet, MachineLessons lessons, SignalBus signalBus)
    {
        (_machines, _wallet, _lessons, _signalBus) = (machines, wallet, lessons, signalBus);
        _machine = machines[StructureTypeEnum.HadronColliderStructure];
    }

    public void Open(ParticleColliderWindowSignal signal)
    {
        _machine = _machines[signal.Hadron ? StructureTypeEnum.HadronColliderStructure : StructureTypeEnum.MixerStructure];
        _title.Text = signal.Hadron ? "Particle Collider" : "DirizoZud";
        _note.Text = signal.Hadron ? "Shoots lighter things together until they stick" : "Pours elements together until they get along";
        Object.GetInChildren<ModelPortrait>()!.Models = signal.Hadron ? ColliderModels : MixerModels;
    }

    /// <summary>How many portions the player can pay.</summary>
    private int Affordable(BlueprintSO blueprint) =>
        blueprint.Requirements.Min(cost => int.CreateSaturating(_wallet.ReturnResourceValue(cost.Key) / cost.Value));

    private int MultiplierOf(BlueprintSO blueprint) => Steps[_amount.Step] is not AsManyAsPossible and var portions ? portions : Math.Max(1, Affordable(blueprint));

    protected override void Created()
    {
        _cards.FocusChanged += _ => Refresh();
        _amount.Changed += _ => Refresh();
        _recipe.Changed += () => _startButton.Interactable = Chosen is not null && _recipe.IsCovered;
        _startButton.Clicked += Start;
    }

    protected override void Enabled()
    {
        _blueprints = [.. _machine.Choice];
        _nothing.Active = _blueprints.Count == 0;
        _recipe.Object.Active = _amount.Object.Active = !_nothing.Active;
        _cards.Get<ItemList>()!.Show<ResourceCell, BlueprintSO>(
            _blueprints, static (card, blueprint) => card.Show(blueprint.DisplayName, blueprint.Products.First().Key, ""));
        _amount.Show([.. Steps.Select(static step => step == AsManyAsPossible ? "Max" : $"×{step}")]);
        _amount.Step = 0;
        _cards.ScrollTo(Math.Max(0, _blueprints.FindIndex(blueprint => blueprint.Type == _machine.LastBlueprint)), glides: false);
        if (_cards.Focus >= 0) _cards.Children[_cards.Focus].Get<ResourceCell>()!.IsChosen = true;
        _signalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
        _lessons.Begin(_machine.Structure, _blueprints.Count > 0);
    }

    private void Refresh()
    {
        if (Chosen is not { } blueprint)
        {
            _startButton.Interactable = false;
            return;
        }

        var portions = MultiplierOf(blueprint);
        _recipe.Show(
            _machine.CostOf(blueprint, portions),
            blueprint.Products.ToDictionary(static product => product.Key, product => (double)product.Value * portions),
            (int)Math.Ceiling(_machine.SecondsFor(blueprint, portions)));
    }

    private void Start()
    {
        if (Chosen is { } blueprint && _machine.TryStart(blueprint, MultiplierOf(blueprint)))
            _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.HadronColliderWindow, State = false });
    }
}
