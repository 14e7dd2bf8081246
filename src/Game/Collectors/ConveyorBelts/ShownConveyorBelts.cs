namespace Quenvell.Game;

/// <summary>The cosmic strings of the layer that is shown, with what rides on them. Those of higher layers can be seen in the singularity.</summary>
public sealed class ShownConveyorBelts(
    ConveyorBeltConfigurationSO configuration, ConveyorBeltWays ways, GravitonManager gravitons, GameECSViewsManager views, GameTime time)
{
    /// <summary>So many have their usual width. More of them share it, since they all run together.</summary>
    private const float Few = 14;

    /// <summary>That of the first ones, which are to be seen.</summary>
    private const float Broadest = 1.6f;

    private readonly List<ConveyorBeltController> _all = [];

    public IReadOnlyList<ConveyorBeltController> All => _all;

    public void Tick()
    {
        foreach (var belt in _all) belt.Tick(time.Elapsed);
    }

    public void Draw(Frame frame, CosmicStringPainter painter)
    {
        var width = MathF.Min(Broadest, MathF.Sqrt(Few / _all.Count));
        foreach (var belt in _all) belt.Draw(frame, painter, width);
    }

    public ConveyorBeltController? Find(string uid) => _all.Find(uid, static (belt, uid) => belt.Data.UID == uid);

    public void Clear() => _all.Clear();

    /// <param name="belt">What is known of it.</param>
    /// <param name="isNew">It is seen to grow.</param>
    public void Add(ConveyorBeltData belt, bool isNew = false)
    {
        if (gravitons.GetGravitonDataByGUID(belt.ParentUID) is not { } graviton || belt.ActiveLayer < views.CurrentLayerType) return;
        var way = belt.ActiveLayer == views.CurrentLayerType ? ways.FindHome(graviton.WorldPosition, belt.ActiveLayer) : ways.FindFromAbove();
        var builtAt = isNew ? time.Elapsed : double.NegativeInfinity;
        _all.Add(new ConveyorBeltController(belt, way, configuration.BeltBaseSpeed, configuration.MinimumDistanceBetweenParticles, builtAt));
    }

    /// <summary>Mixed, since only some of the particles are seen, and they are to show all that the load is made of.</summary>
    /// <param name="packet">The load.</param>
    /// <param name="seconds">Until it arrives.</param>
    public void Load(ConveyorBeltResourcesPacket packet, double seconds)
    {
        ParticleTypeEnum[] mixed = [.. packet.Particles];
        new SeededRandom((uint)packet.ID).Shuffle<ParticleTypeEnum>(mixed);
        Find(packet.ParentUID)?.AppendVisualParticles(mixed, time.Elapsed + seconds, packet.IsPullRequest);
    }
}
