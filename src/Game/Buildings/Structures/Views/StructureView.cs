namespace Quenvell.Game;

/// <summary>The services that all views of buildings need.</summary>
public sealed record StructureViewServices(
    StructureEntities Structures, StructureManager Manager, StructureSitesSO Sites, StructureSitePainter Painter, GroundLights Lights, PlayerManager Player);

/// <summary>
/// Shows a building of the quantum layers: first a site that becomes solid while the player pays, then the finished building. Derived classes determine how
/// both look. Components of the same object, such as a label or a sound, are placed at the building.
/// </summary>
public abstract class StructureView : DrawnComponent
{
    private const double SecondsToRise = 1.2;
    private const float SecondsToClear = 0.35f;

    /// <summary>A building that changes is removed and added again within a few ticks. During this time it stays visible.</summary>
    private const int TicksToKeep = 5;

    [Service] private readonly StructureViewServices _services = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly GameTime _time = null!;

    private StructureComponentData _structure;
    private int _ticksGone = TicksToKeep;
    private int _delivered = -1;
    private float _paid;
    private double _paidAt = double.NegativeInfinity;

    public StructureTypeEnum Structure { get; set; }

    public StructureSiteSO Site { get; private set; } = null!;

    /// <summary>Whether the building, or at least its site, is in the current layer.</summary>
    public bool IsThere => _ticksGone < TicksToKeep;

    /// <summary>Whether the building is in the current layer and can be used.</summary>
    public bool IsBuilt => IsThere && _structure.IsBuilt;

    /// <summary>What the site still needs. Each delivery replaces this dictionary.</summary>
    public Dictionary<ResourceTypeEnum, int> Missing { get; private set; } = [];

    protected Vector3 Place => Object.WorldPosition;

    /// <summary>
    /// Less than 1 while the pilot is in the area of <see cref="Hidden"/>. Above this share of its height, the building must then be drawn as light only.
    /// </summary>
    protected float Solid { get; private set; } = 1;

    /// <summary>The future building as its site shows it. If there is more to draw, override <see cref="DrawSite"/>.</summary>
    protected virtual Mesh Model => throw new InvalidOperationException($"{Object.Name} does not say what it is made of.");

    protected virtual float Height => 0;

    /// <summary>Where the building would hide the pilot. Null if it is low enough to look over it.</summary>
    protected virtual HidingArea? Hidden => null;

    /// <summary>The light of the finished building on the ground.</summary>
    protected virtual GroundLamp? Lamp => null;

    public sealed override void Draw(Frame frame)
    {
        if (!IsThere || !frame.View.Sees(Place, 2 * Site.Radius)) return;
        if (!_structure.IsBuilt)
        {
            DrawSite(frame, new DrawnSite(Place, Site.Radius, _paid, (float)Math.Min(10, frame.Time - _paidAt), Solid));
            return;
        }

        if (Lamp is { } lamp) _services.Lights.Add(lamp);
        DrawBuilt(frame);
    }

    protected virtual void DrawSite(Frame frame, in DrawnSite site) => _services.Painter.Draw(frame, Model, Height, site);

    protected abstract void DrawBuilt(Frame frame);

    protected override void Created()
    {
        Site = _services.Sites.Sites[Structure];
        Object.Jump(Site.Position);
    }

    protected override void Updated()
    {
        if (Hidden is { } hidden) Solid = Math.Clamp(Solid + (HidesPlayer(hidden) ? -1 : 1) * _time.Delta / SecondsToClear, 0, 1);
        if (!_services.Structures.TryGet(Structure, out var found))
        {
            _ticksGone = Math.Min(_ticksGone + 1, TicksToKeep);
            if (!IsThere) _delivered = -1;
            return;
        }

        _structure = found;
        _ticksGone = 0;
        if (!found.IsBuilt) FollowPayment(found.ResourcesToBuild);
    }

    private bool HidesPlayer(HidingArea hidden) => _services.Player.GetPlayerPosition() is { } player && hidden.Contains(player - Place);

    private void FollowPayment(Dictionary<ResourceTypeEnum, int> resources)
    {
        var before = _delivered;
        _delivered = 0;
        foreach (var (_, amount) in resources) _delivered += amount;
        if (_delivered != before) Show(resources, isNew: before >= 0);
    }

    /// <summary>Earlier payments are shown at once when the player arrives. New ones rise gradually.</summary>
    private void Show(Dictionary<ResourceTypeEnum, int> resources, bool isNew)
    {
        Missing = _services.Manager.GetMissing(Structure, resources);
        var paid = (float)_services.Manager.GetStructureResources(Structure).Average(cost => (double)resources.GetValueOrDefault(cost.Key) / cost.Value);
        if (!isNew)
        {
            _paid = paid;
            return;
        }

        _paidAt = _time.Elapsed;
        _tweens.Value(_paid, paid, SecondsToRise, value => _paid = value, Object.Lifetime).Eased(Ease.CubicOut);
    }
}
