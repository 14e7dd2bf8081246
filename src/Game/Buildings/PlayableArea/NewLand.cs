namespace Quenvell.Game;

/// <summary>Announces what the player can discover after their universe has grown, and remembers it until they leave.</summary>
public sealed class NewLand(WondersSO wonders, PlayableAreaManager area, PlayerManager player, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    /// <summary>The nearest sight outside the old border. Null if there is none, or if the player has left since.</summary>
    public (string Name, Vector3 Place)? Sight { get; private set; }

    public void Initialize() => signalBus.Subscribe<PlayableAreaGrownSignal>(OnGrown, lifetime);

    public void Forget() => Sight = null;

    private void OnGrown()
    {
        var here = player.GetPlayerPosition() ?? default;
        var nearest = wonders.Layers[LayerTypeEnum.QGP].Where(IsNew).MinBy(wonder => Vector3.Distance(Wonder.AboveOf(wonder.Place), here));
        Sight = nearest is null ? null : (wonders.Describe(nearest.Kind, nearest.Place).Name, Wonder.AboveOf(nearest.Place));
        var (title, place) = Sight is var (name, _) ? (name, "And new fields around it") : ("Room for new fields", "Behind the old border");
        signalBus.Fire(new TriumphSignal("YOUR UNIVERSE HAS GROWN", title, place));
    }

    private bool IsNew(WonderSO wonder) =>
        Wonder.AboveOf(wonder.Place).Length() is var distance && distance > area.FormerWorldSizeArea && distance < area.CurrentWorldSizeArea;
}
