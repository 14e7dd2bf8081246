namespace Quenvell.Game;

/// <summary>What all buildings are shown with.</summary>
public sealed record StructureViewServices(
    StructureEntities Structures, StructureManager Manager, StructureSitesSO Sites, SiteDelivery Delivery, PriceOutlook Outlook, StructureSitePainter Painter,
    GroundLights Lights, Stage Stage, WindowsModel Windows, PlayerManager Player, Debut Debut);

/// <summary>
/// Shows a building of the quantum layers: a site that turns solid while it is paid, then what has been built. Whoever derives from it
/// says how both look; what hangs on the same object, such as a label or a sound, stands at the building's place.
/// </summary>
public abstract class StructureView : DrawnComponent
{
    private const double SecondsToRise = 1.2;
    private const double SecondsToOpen = 0.9;
    private const double SecondsToUnfold = 0.7;
    private const double SecondsToAdmire = 2.4;
    private const float Folded = 0.8f;
    private const float SecondsToClear = 0.35f;

    /// <summary>What has been paid closes from the ground to its top until it stands.</summary>
    private const float SecondsToClose = 1.3f;

    /// <summary>So long after a payment one sees what it has built.</summary>
    private const double SecondsToShowGift = 2.6;

    private const float SecondsToInvite = 0.25f;

    /// <summary>Over the ground, away from the camera.</summary>
    private static readonly Vector3 Back = Vector3.Normalize(-StructurePlace.Before(1) with { Y = 0 });

    /// <summary>A building that changes is taken away and put back within a few ticks, which nobody should see.</summary>
    private const int TicksToKeep = 5;

    private StructureViewServices _services = null!;
    private SignalBus _signalBus = null!;
    private Tweens _tweens = null!;
    private GameTime _time = null!;
    private StructureComponentData _structure;
    private bool _isNew;
    private bool _isKnown;
    private bool _isClosing;
    private int _ticksGone = TicksToKeep;
    private int _delivered = -1;
    private float _paid;
    private double _lastGift = double.NegativeInfinity;
    private float _invites;
    private float _atHand;

    public StructureTypeEnum Structure { get; set; }

    public StructureSiteSO Site { get; private set; } = null!;

    /// <summary>Its site at least is there, in the layer that the player sees.</summary>
    public bool IsThere => _ticksGone < TicksToKeep;

    /// <summary>It can be used.</summary>
    public bool IsBuilt => IsThere && _structure.IsBuilt;

    /// <summary>What is still to be delivered. It is another map when something has arrived.</summary>
    public Dictionary<ResourceTypeEnum, int> Missing { get; private set; } = [];

    protected Vector3 Place => Object.WorldPosition;

    /// <summary>
    /// Less than 1 while the player stands behind what <see cref="Hidden"/> says. Draw down to this share of its height only as light then.
    /// </summary>
    protected float Solid { get; private set; } = 1;

    /// <summary>1, and less while its site rises, and for the moment in which it unfolds. Draw it that large.</summary>
    protected float Size { get; private set; } = 1;

    /// <summary>What will stand here, as its site draws it. Whoever has more to draw there overrides <see cref="DrawSite"/>.</summary>
    protected virtual Mesh Model => throw new InvalidOperationException($"{Object.Name} does not say what it is made of.");

    protected virtual float Height => 0;

    /// <summary>Where it would hide what is around a player: from here to there behind its middle, and so far to both sides.</summary>
    protected virtual (float From, float To, float Aside)? Hidden => null;

    /// <summary>How it lights the ground once it is built.</summary>
    protected virtual GroundLamp? Lamp => null;

    public void Init(StructureViewServices services, SignalBus signalBus, Tweens tweens, GameTime time) =>
        (_services, _signalBus, _tweens, _time) = (services, signalBus, tweens, time);

    public sealed override void Draw(Frame frame)
    {
        if (!IsThere || _structure.IsHidden || !frame.View.Sees(Place, 2 * Site.Radius)) return;
        if (!_structure.IsBuilt)
        {
            DrawSite(frame, new DrawnSite(Place, Site.Radius, _paid, (float)Math.Min(10, frame.Time - _lastGift), Size, Solid, _invites, _atHand));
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
        _signalBus.Subscribe<StructuresReloadSignal>(OnReload, Object.Lifetime);
        _signalBus.Subscribe<StructureBuildSignal>(OnBuild, Object.Lifetime);
    }

    protected override void Updated()
    {
        if (Hidden is { } hidden) Solid = Math.Clamp(Solid + GetClearer(hidden) * _time.Delta, 0, 1);
        if (!_services.Structures.TryGet(Structure, out var found))
        {
            _ticksGone = Math.Min(_ticksGone + 1, TicksToKeep);
            if (!IsThere) _delivered = -1;
            return;
        }

        if (found.IsBuilt && IsThere && !_structure.IsBuilt) Grow(Folded, SecondsToUnfold);
        else if (_isNew && !_services.Windows.CoversWorld && _services.Stage.Main is { } camera && camera.View.Sees(Place, 0)) Rise();
        (_structure, _ticksGone, _isKnown) = (found, 0, true);
        if (found.IsBuilt) return;
        FollowPayment(found.ResourcesToBuild);
        if (_services.Outlook.Count(Structure) is { } price)
        {
            var step = _time.Delta / (float)SecondsToRise;
            _atHand += Math.Clamp((float)price.Reach / price.Target - _atHand, -step, step);
        }

        _invites = Math.Clamp(_invites + (_services.Delivery.Invites(Place) ? 1 : -1) * _time.Delta / SecondsToInvite, 0, 1);
    }

    /// <summary>It shows something that nothing should lie over.</summary>
    protected void Present(double seconds) => _services.Debut.Begin(Place, Debut.Before, seconds, Object.Lifetime);

    /// <summary>How fast it becomes solid; below 0 it makes way for who stands behind it. What he pays is to be seen, wherever he is.</summary>
    private float GetClearer((float From, float To, float Aside) hidden) =>
        _isClosing ? 1 / SecondsToClose : (HidesPlayer(hidden) && _time.Elapsed > _lastGift + SecondsToShowGift ? -1 : 1) / SecondsToClear;

    private bool HidesPlayer((float From, float To, float Aside) hidden)
    {
        if (_services.Player.GetPlayerPosition() is not { } player) return false;
        var (way, aside) = (player - Place, Vector3.Cross(Vector3.UnitY, Back));
        var behind = Vector3.Dot(way, Back);
        return behind > hidden.From && behind < hidden.To && MathF.Abs(Vector3.Dot(way, aside)) < hidden.Aside;
    }

    /// <summary>What has just been opened waits for the player to see it.</summary>
    private void OnReload(StructuresReloadSignal signal)
    {
        if (_isKnown || _isNew || !signal.StructureContainers.Exists(structure => structure.StructureType == Structure && !structure.IsStructureBuilt)) return;
        _isNew = true;
        Size = 0;
    }

    private void OnBuild(StructureBuildSignal signal)
    {
        if (signal.StructureType != Structure) return;
        _isClosing = false;
        if (IsThere) Present(SecondsToAdmire);
    }

    private void Rise()
    {
        _isNew = false;
        Grow(0, SecondsToOpen);
    }

    private void Grow(float from, double seconds) => _tweens.Value(from, 1, seconds, size => Size = size, Object.Lifetime).Eased(Ease.BackOut);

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
        var costs = _services.Manager.GetStructureResources(Structure);
        Missing = CollectionUtils.SubDictionaryByKeys(costs, resources);
        _isClosing = Missing.Values.All(static missing => missing <= 0);
        if (_isClosing) Present(SecondsToAdmire);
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
