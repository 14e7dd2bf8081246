namespace Quenvell.Game;

/// <summary>
/// The cosmic strings that are visible in the current layer, with the particles on them. Strings of higher layers appear near the singularity.
/// </summary>
public sealed class ShownConveyorBelts(
    ConveyorBeltConfigurationSO configuration, ConveyorBeltWays ways, GravitonManager gravitons, GameECSViewsManager views, GameTime time)
{
    /// <summary>More strings than this are slimmer, since all of them meet at the singularity.</summary>
    private const float Few = 14;

    /// <summary>If more strings than this are in view, they take turns in moving, since that takes long.</summary>
    private const int ManyToSway = 100;

    private readonly List<ConveyorBeltController> _all = [];
    private int _turn;
    private int _seen;

    public IReadOnlyList<ConveyorBeltController> All => _all;

    public void Tick()
    {
        foreach (var belt in _all) belt.Tick(time.Elapsed);
    }

    public void Draw(Frame frame, CosmicStringPainter painter)
    {
        var width = Math.Min(1, MathF.Sqrt(Few / _all.Count));
        var turns = 1 + _seen / ManyToSway;
        (_turn, _seen) = (_turn + 1, 0);
        for (var i = 0; i < _all.Count; i++)
        {
            if (_all[i].Draw(frame, painter, width, (i + _turn) % turns == 0)) _seen++;
        }
    }

    public ConveyorBeltController? Find(string uid) => _all.Find(uid, static (belt, uid) => belt.Data.UID == uid);

    public void Clear() => _all.Clear();

    public void Add(ConveyorBeltData belt)
    {
        if (gravitons.GetGravitonDataByGUID(belt.ParentUID) is not { } graviton || belt.ActiveLayer < views.CurrentLayerType) return;
        var way = belt.ActiveLayer == views.CurrentLayerType ? ways.FindHome(graviton.WorldPosition) : ways.FindFromAbove();
        _all.Add(new ConveyorBeltController(belt, way, configuration.BeltBaseSpeed, configuration.MinimumDistanceBetweenParticles));
    }

    /// <summary>Shuffles the particles, since only some of them are drawn and these must show everything in the load.</summary>
    /// <param name="seconds">Seconds until the load arrives.</param>
    public void Load(ConveyorBeltResourcesPacket packet, double seconds)
    {
        ParticleTypeEnum[] mixed = [.. packet.Particles];
        new SeededRandom((uint)packet.ID).Shuffle<ParticleTypeEnum>(mixed);
        Find(packet.ParentUID)?.AppendVisualParticles(mixed, time.Elapsed + seconds, packet.IsPullRequest);
    }
}
