namespace Quenvell.Game;

/// <summary>
/// Shows a building of the quantum layers: a site that turns solid while it is paid, then what has been built. Whoever derives from it
/// says how both look; what hangs on the same object, such as a label or a sound, stands at the building's place.
/// </summary>
public abstract class StructureView : DrawnComponent
{
    private const double SecondsToRise = 1.2;
    private const double SecondsToUnfold = 0.7;
    private const float Folded = 0.72f;

    /// <summary>A building that changes is taken away and put back within a few ticks, which nobody should see.</summary>
    private const int TicksToKeep = 5;

    private StructureEntities _structures = null!;
    private StructureManager _manager = null!;
    private StructureSitesSO _sites = null!;
    private StructureSitePainter _painter = null!;
    private GroundLights _lights = null!;
    private Tweens _tweens = null!;
    private GameTime _time = null!;
    private StructureComponentData _structure;
    private int _ticksGone = TicksToKeep;
    private int _delivered = -1;
    private float _paid;
    private double _lastGift = double.NegativeInfinity;

    public StructureTypeEnum Structure { get; set; }

    public StructureSiteSO Site { get; private set; } = null!;

    /// <summary>Its site at least is there, in the layer that the player sees.</summary>
    public bool IsThere => _ticksGone < TicksToKeep;

    /// <summary>It can be used.</summary>
    public bool IsBuilt => IsThere && _structure.IsBuilt;

    /// <summary>What is still to be delivered. It is another map when something has arrived.</summary>
    public Dictionary<ResourceTypeEnum, int> Missing { get; private set; } = [];

    protected Vector3 Place => Object.WorldPosition;

    /// <summary>1, and less for the moment in which it unfolds. Draw it that large.</summary>
    protected float Size { get; private set; } = 1;

    /// <summary>What will stand here, as its site draws it. Whoever has more to draw there overrides <see cref="DrawSite"/>.</summary>
    protected virtual Mesh Model => throw new InvalidOperationException($"{Object.Name} does not say what it is made of.");

    protected virtual float Height => 0;

    /// <summary>How it lights the ground once it is built.</summary>
    protected virtual GroundLamp? Lamp => null;

    public void Init(
        StructureEntities structures, StructureManager manager, StructureSitesSO sites, StructureSitePainter painter, GroundLights lights, Tweens tweens, GameTime time)
    {
        (_structures, _manager, _sites, _painter) = (structures, manager, sites, painter);
        (_lights, _tweens, _time) = (lights, tweens, time);
    }

    public sealed override void Draw(Frame frame)
    {
        if (!IsThere || _structure.IsHidden || !frame.View.Sees(Place, 2 * Site.Radius)) return;
        if (!_structure.IsBuilt)
        {
            DrawSite(frame, new DrawnSite(Place, Site.Radius, _paid, (float)Math.Min(10, frame.Time - _lastGift)));
            return;
        }

        if (Lamp is { } lamp) _lights.Add(lamp);
        DrawBuilt(frame);
    }

    protected virtual void DrawSite(Frame frame, in DrawnSite site) => _painter.Draw(frame, Model, Height, site);

    protected abstract void DrawBuilt(Frame frame);

    protected override void Created()
    {
        Site = _sites.Sites[Structure];
        Object.Jump(Site.Position);
    }

    protected override void Updated()
    {
        if (!_structures.TryGet(Structure, out var found))
        {
            _ticksGone = Math.Min(_ticksGone + 1, TicksToKeep);
            if (!IsThere) _delivered = -1;
            return;
        }

        if (found.IsBuilt && IsThere && !_structure.IsBuilt) Unfold();
        (_structure, _ticksGone) = (found, 0);
        if (!found.IsBuilt) FollowPayment(found.ResourcesToBuild);
    }

    private void Unfold() => _tweens.Value(Folded, 1, SecondsToUnfold, size => Size = size, Object.Lifetime).Eased(Ease.BackOut);

    private void FollowPayment(Dictionary<ResourceTypeEnum, int> resources)
    {
        var delivered = 0;
        foreach (var (_, amount) in resources) delivered += amount;
        if (delivered == _delivered) return;
        Show(resources, hasJustCome: _delivered < 0);
        _delivered = delivered;
    }

    /// <summary>What is there when the player comes stands at once; what arrives rises.</summary>
    private void Show(Dictionary<ResourceTypeEnum, int> resources, bool hasJustCome)
    {
        var costs = _manager.GetStructureResources(Structure);
        Missing = CollectionUtils.SubDictionaryByKeys(costs, resources);
        var paid = (float)costs.Average(cost => (double)resources.GetValueOrDefault(cost.Key) / cost.Value);
        if (hasJustCome)
        {
            _paid = paid;
            return;
        }

        _lastGift = _time.Elapsed;
        _tweens.Value(_paid, paid, SecondsToRise, value => _paid = value, Object.Lifetime).Eased(Ease.CubicOut);
    }
}
