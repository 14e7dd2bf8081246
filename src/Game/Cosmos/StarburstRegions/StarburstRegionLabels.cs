namespace Quenvell.UI;

/// <summary>Labels the regions of the sector and their black holes, except those in the middle of the sector.</summary>
public sealed class StarburstRegionLabels : WidgetComponent
{
    private const float BelowCentre = 1.15f * StarburstClusterPainter.CentreRadius;
    private const float BelowRegion = 0.8f * StarburstClusterPainter.Radius;
    private const float BelowSleeping = 0.8f * SleepingRegionPainter.Radius;

    /// <summary>Distance from the names of stars, and the farthest way to a free place. In units of the canvas.</summary>
    private const float Gap = 4, Farthest = 90;

    /// <summary>Greatest distance between the middle of a region and the place that its open card describes.</summary>
    private const float Nearby = 1;

    private const string Sleeping = "Far region: opens after the epoch \"Star formation\"";

    [Content] private readonly ItemList _labels = null!;

    private readonly List<Box> _taken = [];
    private List<Sign> _signs = [];
    private GalaxySectorController _sector = null!;
    private StarburstRegionManager _regions = null!;
    private SleepingRegions _sleeping = null!;
    private BlackHoleMediator _blackHoles = null!;
    private BlackHoleUpgrades _growth = null!;
    private WindowsModel _windows = null!;
    private OpenBillboards _billboards = null!;
    private CameraManager _camera = null!;
    private StarNames _names = null!;
    private Stage _stage = null!;
    private SignalBus _signalBus = null!;
    private (bool IsActive, bool IsFarAway) _shown;
    private bool _isOld = true;

    public void Init(
        GalaxySectorController sector, StarburstRegionManager regions, SleepingRegions sleeping, BlackHoleMediator blackHoles, BlackHoleUpgrades growth,
        WindowsModel windows, OpenBillboards billboards, CameraManager camera, StarNames names, Stage stage, SignalBus signalBus)
    {
        (_sector, _regions, _sleeping, _blackHoles, _growth) = (sector, regions, sleeping, blackHoles, growth);
        (_windows, _billboards, _camera, _names, _stage, _signalBus) = (windows, billboards, camera, names, stage, signalBus);
    }

    protected override void Created() => _signalBus.Subscribe<ReloadStarburstDiegeticSignal>(() => _isOld = true, Object.Lifetime);

    protected override void Updated()
    {
        Widget.Alpha = _windows.CoversWorld ? 0 : 1;
        if (_sector.IsActive) MakeRoom();
        var shown = (_sector.IsActive, _camera.IsFarAway);
        if (!_isOld && _shown == shown) return;
        _isOld = false;
        _shown = shown;
        var sleeping = _sleeping.Find().Select(static place => new Sign(Sleeping, place, BelowSleeping));
        _signs = _sector.IsActive ? [.. _regions.GetDataFromSave().Where(HasLabel).Select(SignOf), .. sleeping] : [];
        _labels.Show<SceneObject, Sign>(_signs, static (label, sign) =>
        {
            label.Find("Icon")!.Active = sign.IsFree;
            label.Find<Label>("Name").Text = sign.Name;
            SignFlight.Lead(label, sign.Place);
            label.Get<Pin>()!.Point = sign.Place + StructurePlace.Before(sign.Below);
        });
    }

    /// <summary>Moves the labels away from the names of stars. Hides those without room, and those of regions whose open card shows the name too.</summary>
    private void MakeRoom()
    {
        var scale = Canvas.ScaleFor(_stage.Screen);
        _taken.Clear();
        _names.AddTo(_taken, Gap * scale);
        for (var i = 0; i < _signs.Count; i++)
        {
            if (_labels.Object.Children[i] is not Widget { Active: true } label || label.Get<Pin>() is not { } pin) continue;
            var last = pin.Aside * scale;
            var home = label.ScreenBox.Moved(-last.X, -last.Y);
            var way = WayAround.Find(_taken, new Box(Vector2.Zero, _stage.Screen), home, last, new Vector2(Farthest * scale));
            pin.Aside = (way ?? default) / scale;
            label.Get<ClearOfHud>()!.IsUnderOther = way is null || _billboards.IsAnyAbout(_signs[i].Place, Nearby);
        }
    }

    private Sign SignOf(StarburstRegionData region) => region.StarburstRegionState switch
    {
        StarburstRegionStateEnum.Center => new Sign("Free region", region.WorldPosition, BelowCentre, IsFree: true),
        StarburstRegionStateEnum.ConfigurationDone => new Sign(NameOf(_blackHoles.GetDataFromSave(region.UID)!), region.WorldPosition, BelowCentre),
        _ => new Sign("Starburst region", region.WorldPosition, BelowRegion),
    };

    /// <summary>Shows from afar how many more stars must end around the black hole.</summary>
    private string NameOf(BlackHoleData blackHole) =>
        _growth.HasEnoughStars(blackHole)
            ? "Black hole  <color=green>can grow</color>"
            : $"Black hole  <color=green>{blackHole.Progress} of {_growth.StarsNeeded} stars</color>";

    private bool HasLabel(StarburstRegionData region) => region.ParentUID == _sector.CurrentGalaxySector && region.StarburstRegionState switch
    {
        StarburstRegionStateEnum.Center => true,
        StarburstRegionStateEnum.ConfigurationDone => region.WorldPosition != Vector3.Zero && _blackHoles.GetDataFromSave(region.UID) is not null,
        _ => region.WorldPosition != Vector3.Zero && !_shown.IsFarAway, // From there it is easy to see what it is.
    };

    /// <param name="Place">Centre of the region.</param>
    /// <param name="Below">Distance of the label below that centre.</param>
    /// <param name="IsFree">Whether the region waits for the player's choice.</param>
    private readonly record struct Sign(string Name, Vector3 Place, float Below, bool IsFree = false);
}
