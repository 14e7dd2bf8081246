namespace Quenvell.Tests;

/// <summary>A game with gravitons in the first layer, which is otherwise empty except for what the test adds.</summary>
internal sealed class BuiltGravitons : IDisposable
{
    public static readonly Vector3 Place = new(100, 0, 0);

    public BuiltGravitons() => Open();

    public PlayerInWorld Flight { get; } = new();

    public PlayedGame Game => Flight.Game;

    public World World => Flight.World;

    public GravitonManager Manager => Game.Get<GravitonManager>();

    public GravitonData Graviton => Manager.GravitonDataList[0];

    /// <summary>Number of particles that the first graviton holds.</summary>
    public int Held => World.Query<GravitonParticleComponentData, ParticleComponentData>().Count;

    public GravitonData Build(Vector3 place, string field = "field")
    {
        Create(StructureGroupTypeEnum.Graviton, StructureTypeEnum.Graviton, place, field);
        Game.Tick(3);
        return Manager.GetGravitonDataByParentGUID(field)!;
    }

    public void BuildString(string field = "field") => Create(StructureGroupTypeEnum.ConveyorBelt, StructureTypeEnum.ConveyorBelt, default, field);

    /// <summary>Puts particles around a place. Without a field they are free.</summary>
    public void Put(Vector3 place, int count, ParticleTypeEnum kind = ParticleTypeEnum.QuarkRed, string? field = "field")
    {
        var commands = World.Commands(PlaybackPoint.BeginSimulation);
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            var particle = Game.Get<ParticleVisualizationsAspect>().GetParticleVisualization(kind)
                .Spawn(commands, new Transform(place + new Vector3(cos, 0, sin) * 4), default, default);
            if (field is not null) commands.Add(particle, new HotSpotParticleComponentData(field, default, place, HotSpotFieldTypeEnum.Gravity, 15, 6));
        }
    }

    /// <summary>Plays until the graviton has taken in its particles.</summary>
    public void LetSwallow(GravitonData graviton)
    {
        var timers = Game.Get<TimeManager>();
        var end = timers.GetTimeDataByGUIDAndCompletedActionType(graviton.UID, CompletedActionTypeEnum.GravitonCollect)!.TimestampEnd;
        Game.LetPass(TimeSpan.FromSeconds(end - timers.GetDateTimeNowInSeconds + 1));
        Game.Play(0.2);
    }

    public void Restart(TimeSpan away = default)
    {
        Flight.Restart(away);
        Open();
    }

    public void Dispose() => Flight.Dispose();

    /// <summary>The player must be too far away to collect anything.</summary>
    private void Open()
    {
        World.Commands(PlaybackPoint.BeginSimulation).DestroyAll<ParticleComponentData>();
        Flight.FlyTo(new Vector3(0, 0, 200));
    }

    private void Create(StructureGroupTypeEnum group, StructureTypeEnum structure, Vector3 place, string field) => Game.Fire(new StructureCreationSignal
    {
        StructureGroupType = group,
        StructureType = structure,
        WorldPosition = place,
        ParentUID = field,
    });
}
