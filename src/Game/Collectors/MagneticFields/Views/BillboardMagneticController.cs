namespace Quenvell.UI;

/// <summary>
/// The billboard of the gluon field that the player visits. The player can feed the field here, and sees what it makes. If the food is still in their storage,
/// the button takes them home first, since a field is fed from the wallet only.
/// </summary>
public sealed class BillboardMagneticController : FieldBillboard
{
    /// <summary>Seconds for which the button is disabled after feeding, so that a double click feeds only once.</summary>
    private const double SecondsToFeed = 1;

    private static readonly Colour Lacking = Colour.Rgb(0xFF9BAB);

    [Content] private readonly Widget _collectProducts = null!;
    [Content] private readonly Image _collectIcon0 = null!;
    [Content] private readonly Image _collectIcon1 = null!;
    [Content] private readonly NumberText _collectValue = null!;
    [Content] private readonly CollectNote _collectNote = null!;
    [Content] private readonly TimerPanel _production = null!;
    [Content] private readonly Widget _deliveryResources = null!;
    [Content] private readonly Image _icon0 = null!;
    [Content] private readonly Image _icon1 = null!;
    [Content] private readonly Image _icon2 = null!;
    [Content] private readonly Image _icon3 = null!;
    [Content] private readonly NumberText _value0 = null!;
    [Content] private readonly NumberText _value1 = null!;
    [Content] private readonly NumberText _value2 = null!;
    [Content] private readonly Label _dangerNote = null!;
    [Content] private readonly Label _gravitonNote = null!;
    [Content] private readonly Label _stock = null!;
    [Content] private readonly Button _unloadButton = null!;
    [Content] private readonly Label _unloadText = null!;
    [Content] private readonly FieldActions _actions = null!;

    [Service] private readonly GenericFieldsManager _fields = null!;
    [Service] private readonly GravitonMediator _gravitons = null!;
    [Service] private readonly MagneticFieldsMediator _magneticFields = null!;
    [Service] private readonly FieldDanger _danger = null!;
    [Service] private readonly PlayerMeans _means = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly BalancePlaces _balances = null!;
    [Service] private readonly ParticleCollectAnimation _animation = null!;
    [Service] private readonly GameTime _time = null!;

    private double _fedAt = double.NegativeInfinity;
    private bool _leadsHome;
    private MagneticField? _field;
    private (int Full, int All) _shownStock;
    private int _shownDanger;

    protected override Vector3? FindPlace(string uid) =>
        _magneticFields.IsUnlocked() ? _fields.GetHotSpotDataByGUID(uid).HotSpot?.Place : null;

    protected override void Created()
    {
        base.Created();
        _unloadButton.Clicked += Feed;
    }

    protected override void Enabled()
    {
        _field = _fields.FindMagneticField(UID);
        if (_field is not { } field) return;
        _assets.ShowIcons(field.Supplies, _icon0, _icon1);
        _assets.ShowIcons(field.Products, _icon2, _icon3);
        _assets.ShowIcons(field.Products, _collectIcon0, _collectIcon1);
        _value1.Object.Active = field.Supplies.Length > 1;
        _production.Show(UID, CompletedActionTypeEnum.MagneticFieldSpawnParticles, TellNew(field.Products));
        _actions.Show(field.HotSpot);
        Updated();
    }

    protected override void Updated()
    {
        if (_field is not { } field) return;
        Follow(field.HotSpot.State);
        _collectProducts.Active = field.HotSpot.FieldState == HotSpotFieldStateEnum.CollectProducts;
        _collectValue.Show(field.HotSpot.ParticlesRemainToCollect);
        _collectNote.Show(UID);
        _deliveryResources.Active = field.FreeStorages > 0;
        var hasAll = ShowNeed(_value0, field, field.Supplies[0]);
        if (field.Supplies.Length > 1) hasAll &= ShowNeed(_value1, field, field.Supplies[1]);
        _gravitonNote.Active = !_collectProducts.Active && _gravitons.IsFull(UID);
        _value2.Show(field.Products.Length * field.HotSpot.ParticlesCapacity);
        ShowDanger(_danger.CountLoad(field));
        var canFeed = _magneticFields.CanFeed(UID);
        _leadsHome = _magneticFields.IsFoodCarried(UID);
        _unloadButton.Interactable = _leadsHome || (canFeed && _time.Elapsed - _fedAt >= SecondsToFeed);
        _unloadText.Text = _leadsHome ? "Bring your load home"
            : !hasAll && canFeed ? "Feed what you have"
            : field.IsWaiting ? "Feed" : "Add a load";
        _production.OffersEnd = _actions.CanHurry && !canFeed && !_leadsHome; // There is only one main button at a time.
        ShowStock(field.Data.FullStorages, field.Data.StorageCount);
    }

    /// <summary>Shows the missing amount, in red if the wallet doesn't cover it. Returns whether the wallet covers it.</summary>
    private bool ShowNeed(NumberText text, MagneticField field, ResourceTypeEnum resource)
    {
        var missing = field.GetMissing(resource);
        var hasAll = _means.Count(resource) >= missing;
        text.Show(missing);
        text.Widget.Colour = hasAll ? Palette.Text : Lacking;
        return hasAll;
    }

    private void ShowDanger(int damage)
    {
        _dangerNote.Active = damage > 0;
        if (_shownDanger == damage) return;
        _shownDanger = damage;
        _dangerNote.Text = $"Catching them costs {damage} health";
    }

    private void ShowStock(int full, int all)
    {
        if (_shownStock == (full, all)) return;
        _shownStock = (full, all);
        _stock.Text = all > 0 ? $"{full} of {all} in stock" : "";
    }

    /// <summary>Shows particles that fly from the balance to the field, or to its stock if the field is busy.</summary>
    private void Feed()
    {
        if (_leadsHome)
        {
            return;
        }

        var (hotSpot, supplies) = (_field!.Value.HotSpot, _field.Value.Supplies);
        var target = hotSpot.WaitsForSupplies ? hotSpot.Place : FieldDiegetic.PlaceOf(hotSpot);
        var taken = _magneticFields.FeedFromWallet(UID);
        if (taken.Count == 0) return;
        _fedAt = _time.Elapsed;
        _unloadButton.Interactable = false;
        SignalBus.PlaySound(AudioClipTypeEnum.UnloadParticleSound);
        _animation.Burst(taken, _balances.Find(supplies[0]), target);
    }
}
