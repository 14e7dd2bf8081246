namespace Quenvell.UI;

/// <summary>
/// Labels a star or a star site, and moves the label to where there is room. Where there is none, the sign of a wish stays. From far away the label of a star
/// is also the signpost to it.
/// </summary>
public sealed class SimplifiedSolarSystemDiegeticController : SceneComponent
{
    /// <summary>Chosen so that the price stays readable while the pilot rests beside the site and pays.</summary>
    private const float BelowSite = 2.3f * SolarSystemSitePainter.Radius;

    /// <summary>Added from far away, where the pilot looks larger than the site. In units of the canvas.</summary>
    private const float BelowPilot = 34;

    private const float BelowStar = 115;

    /// <summary>Remnants are small, and their first planet passes close below them.</summary>
    private const float BelowRemnant = 58;

    /// <summary>Greatest distance between a star and the place of its billboard.</summary>
    private const float Nearby = 1;

    /// <summary>Distance of the texts from the middle of the star if they stand beside it, as seen from far away. In units of the canvas.</summary>
    private const float BesideStar = 32;

    /// <summary>Half the size of a star with its orbits, as seen from far away. In units of the canvas.</summary>
    private const float StarFromAfar = 20;

    private static readonly Edges Padding = new(14, 8, 14, 9), PaddingFromAfar = new(12, 5, 12, 6);

    /// <summary>Offset of texts that stand below the star.</summary>
    private static readonly Vector2 Below = new(0, 6);

    [Content] private readonly Widget _texts = null!;
    [Content] private readonly Widget _wishSign = null!;
    [Content] private readonly Widget _starBuild = null!;
    [Content] private readonly ColumnLayout _lines = null!;
    [Content] private readonly Label _task = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly CameraManager _camera = null!;
    [Service] private readonly WayToPlanet _wayToStar = null!;
    [Service] private readonly FlightFromAfar _fromAfar = null!;
    [Service] private readonly StarNames _starNames = null!;
    [Service] private readonly GuidedWay _way = null!;
    [Service] private readonly GuidedFlight _flight = null!;
    [Service] private readonly Styles _styles = null!;

    private StarLabel _star = null!;
    private StarSiteLabel _site = null!;
    private StructureData _structure = null!;
    private ClearOfHud _textsPlace = null!;
    private ClearOfHud _signPlace = null!;

    /// <summary>Whether the player can do something there, such as build a star or grant a wish.</summary>
    public bool IsImportant => _site.IsShown || HasWish || _star.HasCore || _task.Active;

    /// <summary>Whether the player can grant a wish there.</summary>
    public bool HasWish => _star.HasWish;

    public bool IsSite => _site.IsShown;

    /// <summary>Position of the star or the site.</summary>
    public Vector3 Subject => _structure.WorldPosition;

    /// <summary>Area of the texts on the screen.</summary>
    public Box Texts => _texts.ScreenBox;

    /// <summary>Where the texts are from far away. They fade in on a new side, since a name that hops is hard to follow.</summary>
    public StarSideEnum Side
    {
        get;
        set
        {
            if (field != value) _texts.Alpha = 0;
            field = value;
        }
    }

    /// <summary>Area on the screen of the sign that remains if there is no room for the texts.</summary>
    public Box WishSign => _wishSign.ScreenBox;

    /// <summary>Whether the player can read the texts.</summary>
    public bool IsReadable => (_starBuild.Active || _site.IsShown) && !_textsPlace.IsHidden;

    public void InitDiegetic(StructureData structure)
    {
        _structure = structure;
        _site.Forget();
        _star.Forget();
        _textsPlace.Subject = _signPlace.Subject = structure.WorldPosition;
        SignFlight.Lead(Object, structure.WorldPosition, otherWay: TryReach);
    }

    /// <summary>Takes the player to the star or the site if they have chosen it from far away. Returns whether they are on their way.</summary>
    public bool TryReach()
    {
        if (!_camera.IsFarAway) return false;
        if (_task.Active) _flight.Begin(); // The label is also a signpost.
        else if (_stars.GetDataFromSave(_structure.UID) is { } star && WayToSystem.IsOpen(star))
            _wayToStar.Take(star); // Players would hardly see where they have arrived, so the journey goes on into the system.
        else _fromAfar.Begin(Subject); // A site takes its price there. The player has read it below the pointer.
        return true;
    }

    /// <summary>Returns whether the texts would be unreadable at this place, or cover something more important.</summary>
    public bool IsHiddenAt(in Box texts) => _textsPlace.IsHiddenAt(texts);

    /// <summary>
    /// Returns the area on the screen that the texts of other stars must leave free: the sign of a wish, and from far away also the star itself.
    /// </summary>
    public Box? FindClearing(in CameraView view)
    {
        Box? sign = HasWish && !(_camera.IsFarAway && IsReadable) ? WishSign : null; // A name beside the star has the sign, too.
        if (!_camera.IsFarAway) return sign;
        var size = 2 * StarFromAfar * Canvas.ScaleFor(view.Screen);
        var star = Box.Around(view.ToScreen(Subject), size, size);
        return sign is { } wish ? star.With(wish) : star;
    }

    /// <summary>Returns the area that the texts would take on the screen.</summary>
    public Box FindTexts(StarSideEnum side, in CameraView view)
    {
        var (size, scale) = (Texts.Size, Canvas.ScaleFor(view.Screen));
        var (star, foot) = (view.ToScreen(Subject), FindFoot(view));
        var beside = (_camera.IsFarAway ? BesideStar * scale : Vector2.Distance(star, foot)) + size.X / 2;
        var middle = side == StarSideEnum.Below
            ? foot + Below * scale + new Vector2(0, size.Y / 2)
            : star + new Vector2(side == StarSideEnum.Right ? beside : -beside, 0);
        return Box.Around(middle, size.X, size.Y);
    }

    public void MoveTexts(in Box place, in CameraView view) =>
        _texts.Offset = (new Vector2(place.Centre.X, place.Y) - FindFoot(view)) / Canvas.ScaleFor(view.Screen);

    /// <summary>Shows the texts if there is room for them, and otherwise the sign of a wish if there is room for that.</summary>
    public void Place(bool hasRoom, bool hasRoomForSign)
    {
        _textsPlace.IsUnderOther = !hasRoom;
        _signPlace.IsUnderOther = !HasWish || IsReadable || !hasRoomForSign;
    }

    /// <summary>Must be called each tick.</summary>
    /// <param name="multiplier">The factor by which stars now cost more than usual.</param>
    /// <param name="showsSite">Whether a star site has a label.</param>
    /// <param name="isPointed">Whether the player points at the star or the site.</param>
    public void Refresh(int multiplier, bool showsSite, bool isPointed)
    {
        var star = _stars.GetDataFromSave(_structure.UID);
        _star.IsBrief = _site.IsBrief = _camera.IsFarAway && !isPointed;
        _textsPlace.Rank = _signPlace.Rank = _camera.IsFarAway ? SignRank.Map : SignRank.Name;
        _lines.Padding = _camera.IsFarAway ? PaddingFromAfar : Padding;
        _site.IsShown = !_structure.IsFinished && (showsSite || isPointed);
        _starBuild.Active = star is not null && !_billboards.IsAnyAbout(star.StarPosition, Nearby); // The billboard says the same.
        var pin = Object.Get<Pin>()!;
        pin.Point = _structure.WorldPosition + StructurePlace.Before(
            star is null ? BelowSite : star.SupernovaRemnantType == StructureTypeEnum.None ? BelowStar : BelowRemnant);
        pin.Aside = new Vector2(0, star is null && _camera.IsFarAway ? BelowPilot : 0);
        if (star is null) _site.Show(_structure, multiplier);
        else _star.Show(star);
        MarkGoal(star is not null && _camera.IsFarAway ? _way.Goal : null);
    }

    protected override void Created()
    {
        (_star, _site) = (Object.Get<StarLabel>()!, Object.Get<StarSiteLabel>()!);
        (_textsPlace, _signPlace) = (_texts.Get<ClearOfHud>()!, _wishSign.Get<ClearOfHud>()!);
        _starNames.Add(_texts);
        _starNames.Add(_wishSign);
    }

    private void MarkGoal(WayGoal? way)
    {
        var isGoal = way is { Leave: null, IsShown: true } goal && Vector3.Distance(goal.Place, Subject) < Nearby;
        if (isGoal)
        {
            _task.Text = way!.Value.Name;
            if (IsReadable) _starNames.Goal = way.Value.Place;
        }

        if (_task.Active == isGoal) return;
        _task.Active = isGoal;
        _styles.Apply(_starBuild, isGoal ? "pin.star.goal" : "pin.star");
    }

    /// <summary>Returns the point on the screen below which the texts usually stand.</summary>
    private Vector2 FindFoot(in CameraView view) =>
        Object.Get<Pin>() is { Point: { } point } pin ? view.ToScreen(point) + pin.Aside * Canvas.ScaleFor(view.Screen) : default;
}

/// <summary>Where the texts about a star or a star site can be.</summary>
public enum StarSideEnum
{
    Right,
    Left,
    Below,
}
