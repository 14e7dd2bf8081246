namespace Quenvell.Game;

/// <summary>
/// Knows how clearly the player sees the wonders of their layer. These appear slowly after a journey. They are faint behind the border, and all of them until
/// the player has reached the first goal. Those within reach still react to a visit.
/// </summary>
public sealed class WonderPresence : SceneComponent
{
    private const float SecondsToAppear = 4, SecondsToStepForward = 5;

    /// <summary>Visibility of faint wonders, and width of the strip behind the border in which they fade.</summary>
    private const float Faint = 0.32f, WidthOfBorder = 30;

    [Service] private readonly RealUniverse _universe = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly PlayableAreaMediator _area = null!;
    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly GameTime _time = null!;

    private double _start;

    /// <summary>The layer whose wonders are shown. It follows the player's layer with the next picture.</summary>
    public LayerTypeEnum Layer { get; private set; }

    /// <summary>Whether the player has come to another layer, of which there is no picture yet.</summary>
    public bool IsOld => Layer != _views.CurrentLayerType;

    /// <summary>The wonders are hidden in the view of a single solar system.</summary>
    public bool AreSeen => _universe.IsOn && (Layer != LayerTypeEnum.Space || _sector.SeenSector is not null);

    /// <summary>How far the wonders have stepped forward since the player's first goal, from 0 to 1.</summary>
    public float Nearness { get; private set; } = 1;

    /// <summary>Must be called for each picture. Returns how far the wonders have appeared, from 0 to 1.</summary>
    public float Appear(double time)
    {
        if (IsOld || !AreSeen) (Layer, _start) = (_views.CurrentLayerType, time);
        return Ease.CubicOut.At(Math.Clamp((float)(time - _start) / SecondsToAppear, 0, 1));
    }

    /// <summary>Returns the visibility of a wonder below the ground.</summary>
    /// <param name="awake">How much the wonder reacts to a visitor, from 0 to 1.</param>
    public float ShownAt(Vector3 place, float awake)
    {
        var beyond = (Vector3.Distance(place.Flat(), PlayableAreaMediator.VisibleMiddle) - _area.GetVisibleBorder()) / WidthOfBorder;
        return Math.Min(float.Lerp(1, Faint, Math.Clamp(beyond, 0, 1)), float.Lerp(float.Lerp(Faint, 1, Nearness), 1, awake));
    }

    protected override void Updated() => Nearness = _universe.IsFamiliar ? Nearness.Toward(1, _time.Delta / SecondsToStepForward) : 0;
}
