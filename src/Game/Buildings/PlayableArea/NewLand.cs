namespace Quenvell.Game;

/// <summary>Announces what the player can discover after their universe has grown, and remembers it until they leave.</summary>
public sealed class NewLand(
    WondersSO wonders, PlayableAreaManager area, PlayerManager player, PlayerHolds holds, CameraModel camera, Waits waits, SignalBus signalBus,
    Lifetime lifetime)
    : IInitializable
{
    /// <summary>Seconds after the arrival in which nothing covers the sight.</summary>
    private const double SecondsToLook = 12;

    private Lifetime _visit = new();

    /// <summary>The nearest sight outside the old border. Null if there is none, or if the player has left since.</summary>
    public (string Name, Vector3 Place)? Sight { get; private set; }

    public void Initialize()
    {
        signalBus.Subscribe<PlayableAreaGrownSignal>(OnGrown, lifetime);
        camera.WhenPlayerMoves(() => _visit.End(), lifetime);
    }

    /// <summary>Hints at what the next border hides, in the colour of its light.</summary>
    public string TellNext() => FindNearest(area.CurrentWorldSizeArea, area.NextWorldSizeArea) is { } hidden
        ? $"<color={hidden.LightColour}>Something is glimmering behind it</color>"
        : "There is room for new fields behind it";

    public void Forget() => Sight = null;

    /// <summary>Flies the player to the sight. There are fields all around it, but their billboards wait until the player has seen it or flies on.</summary>
    public void Visit()
    {
        if (Sight is not { } sight) return;
        camera.InvokeFly(sight.Place);
        _visit = holds.Take(this, PlayerHoldEnum.Billboards, lifetime);
        waits.Start(async () =>
        {
            await waits.Until(() => camera.InvokeFlightGoal() is null, _visit);
            await waits.Seconds(SecondsToLook, _visit);
            _visit.End();
        });
    }

    private void OnGrown()
    {
        var nearest = FindNearest(area.FormerWorldSizeArea, area.CurrentWorldSizeArea);
        Sight = nearest is null ? null : (wonders.Describe(nearest.Kind, nearest.Place).Name, Wonder.AboveOf(nearest.Place));
        var (title, place) = Sight is var (name, _) ? (name, "And new fields around it") : ("Room for new fields", "Behind the old border");
        signalBus.Fire(new TriumphSignal("YOUR UNIVERSE HAS GROWN", title, place));
    }

    /// <summary>Returns the sight between two borders that is nearest to the player, or null.</summary>
    private WonderSO? FindNearest(float inner, float outer)
    {
        var here = player.GetPlayerPosition() ?? default;
        return wonders.Layers[LayerTypeEnum.QGP].Where(wonder => Wonder.AboveOf(wonder.Place).Length() is var distance && distance > inner && distance < outer)
            .MinBy(wonder => Vector3.Distance(Wonder.AboveOf(wonder.Place), here));
    }
}
