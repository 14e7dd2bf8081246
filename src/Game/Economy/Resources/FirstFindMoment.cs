namespace Quenvell.UI;

/// <summary>Celebrates the first of a resource in the player's wallet, unless the HUD shows a balance for that resource.</summary>
public sealed class FirstFindMoment : GoldenMoment
{
    private const int MostNames = 3;

    [Content] private readonly Label _caption = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;

    [Service] private readonly ResourcesMediator _wallet = null!;
    [Service] private readonly PhysicsTableManager _tables = null!;
    [Service] private readonly HudBalances _balances = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private readonly List<ResourceTypeEnum> _finds = [];
    private bool _isSeen;
    private int _knownIsotopes;
    private ResourceTypeEnum _newIsotope;

    /// <summary>Isotopes are made while the player is somewhere else.</summary>
    protected override bool StaysNews => AreAll(ResourceGroupTypeEnum.Isotopes);

    protected override void Created()
    {
        base.Created();
        _knownIsotopes = _tables.CountFinds(PhysicsTableTypeEnum.IsotopeTable);
        _signalBus.Subscribe<UnlockResourceSignal>(signal => Note(signal.ResourceType), Object.Lifetime);
        _signalBus.Subscribe<UnlockIsotopeSignal>(OnIsotope, Object.Lifetime);
        _signalBus.Subscribe<MachineFinishedSignal>(OnMachineFinished, Object.Lifetime);
    }

    /// <summary>Names several finds if they came together, or while the player was busy.</summary>
    protected override void Write()
    {
        _isSeen = true;
        var (table, kind) = AreAll(ResourceGroupTypeEnum.Elements) ? (PhysicsTableTypeEnum.MendeleevTable, "element")
            : AreAll(ResourceGroupTypeEnum.Isotopes) ? (PhysicsTableTypeEnum.IsotopeTable, "isotope")
            : (PhysicsTableTypeEnum.None, "matter");
        var isCounted = table != PhysicsTableTypeEnum.None;
        _caption.Text = $"NEW {kind.ToUpperInvariant()}{(isCounted && _finds.Count > 1 ? "S" : "")}";
        _title.Text = StringUtils.Capitalize(ResourceTexts.NamesOf(_finds, MostNames));
        _next.Text = isCounted ? $"{_tables.CountFinds(table)} of {_tables.CountFindable(table)} {kind}s" : "See your inventory";
    }

    protected override void Miss() => _isSeen = true;

    private bool AreAll(ResourceGroupTypeEnum group) => _finds.TrueForAll(find => _wallet.GetResourceDetails(find)?.ResourceGroupType == group);

    /// <summary>The signal comes for each isotope that the player gets, after the table has noted it.</summary>
    private void OnIsotope(UnlockIsotopeSignal signal)
    {
        var known = _tables.CountFinds(PhysicsTableTypeEnum.IsotopeTable);
        if (known > _knownIsotopes) _newIsotope = ResourceDiscovery.ResourceOf(signal.IsotopeType);
        _knownIsotopes = known;
    }

    /// <summary>Isotopes from elsewhere are named by who gives them, such as a town.</summary>
    private void OnMachineFinished(MachineFinishedSignal signal)
    {
        if (!signal.Products.ContainsKey(_newIsotope)) return;
        Note(_newIsotope);
        _newIsotope = ResourceTypeEnum.None;
    }

    private void Note(ResourceTypeEnum find)
    {
        if (_balances.Shows(find)) return;
        if (_isSeen) _finds.Clear();
        _isSeen = false;
        _finds.Add(find);
        Celebrate();
    }
}
