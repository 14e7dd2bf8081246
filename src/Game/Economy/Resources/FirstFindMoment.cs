namespace Quenvell.UI;

/// <summary>Celebrates the first of a resource in the player's wallet, unless the HUD shows a balance for that resource.</summary>
public sealed class FirstFindMoment : GoldenMoment
{
    private const int MostNames = 3;

    [Content] private readonly Label _caption = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _next = null!;

    private readonly List<ResourceTypeEnum> _finds = [];
    private ResourcesMediator _wallet = null!;
    private PhysicsTableManager _tables = null!;
    private HudBalances _balances = null!;
    private SignalBus _signalBus = null!;
    private bool _isSeen;

    public void Init(ResourcesMediator wallet, PhysicsTableManager tables, HudBalances balances, SignalBus signalBus) =>
        (_wallet, _tables, _balances, _signalBus) = (wallet, tables, balances, signalBus);

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<UnlockResourceSignal>(OnFind, Object.Lifetime);
    }

    /// <summary>Names several finds if they came together, or while the player was busy.</summary>
    protected override void Write()
    {
        _isSeen = true;
        var areElements = _finds.TrueForAll(find => _wallet.GetResourceDetails(find)?.ResourceGroupType == ResourceGroupTypeEnum.Elements);
        _caption.Text = !areElements ? "NEW MATTER" : _finds.Count == 1 ? "NEW ELEMENT" : "NEW ELEMENTS";
        _title.Text = StringUtils.Capitalize(ResourceTexts.NamesOf(_finds, MostNames));
        const PhysicsTableTypeEnum table = PhysicsTableTypeEnum.MendeleevTable;
        _next.Text = areElements ? $"{_tables.CountFinds(table)} of {_tables.CountFindable(table)} elements" : "See your inventory";
    }

    protected override void Miss() => _isSeen = true;

    private void OnFind(UnlockResourceSignal signal)
    {
        if (_balances.Shows(signal.ResourceType)) return;
        if (_isSeen) _finds.Clear();
        _isSeen = false;
        _finds.Add(signal.ResourceType);
        Celebrate();
    }
}
