namespace Quenvell.Tests;

/// <summary>A game whose fields a test can empty, feed and wait for.</summary>
internal sealed class FieldsInWorld : IDisposable
{
    private readonly PlayerInWorld _flight;

    public FieldsInWorld(params object[] installers)
    {
        _flight = new PlayerInWorld(installers);
        Game.PlayUntil(() => Records.KnowsWholeArea);
    }

    public PlayedGame Game => _flight.Game;

    public World World => _flight.World;

    public GenericFieldsManager Records => Game.Get<GenericFieldsManager>();

    public GravityFieldsManager Gravity => Game.Get<GravityFieldsManager>();

    public MagneticFieldSupplies Gluon => Game.Get<MagneticFieldSupplies>();

    /// <summary>Returns a field of this kind, counted from the middle of the layer.</summary>
    public HotSpotData Field(HotSpotFieldTypeEnum type, int number = 0) =>
        Records.GetHotSpotDictionaryByLayerType(Game.Get<GameECSViewsManager>().CurrentLayerType)!
        .Values.SelectMany(static hotSpots => hotSpots)
        .Where(hotSpot => hotSpot.FieldType == type)
        .OrderBy(static hotSpot => hotSpot.WorldPosition.Length())
        .ElementAt(number);

    public List<Entity> Swarm(HotSpotData field)
    {
        var swarm = new List<Entity>();
        foreach (var particle in World.Query<HotSpotParticleComponentData, ParticleComponentData>().InOrder())
        {
            if (World.Get<HotSpotParticleComponentData>(particle).OwnerUID == field.OwnerUID) swarm.Add(particle);
        }

        return swarm;
    }

    /// <summary>Collects this many particles of the field.</summary>
    public void Take(HotSpotData field, int count) => Game.Do(() =>
    {
        foreach (var particle in Swarm(field).Take(count)) Game.Get<ParticleCollector>().Collect(particle);
        Game.Get<ParticleCollector>().ReportCollected();
    });

    /// <summary>Returns the duration of a timer of the field in seconds, or -1 if there is none.</summary>
    public double Duration(HotSpotData field, CompletedActionTypeEnum timer) =>
        Game.Get<TimeManager>().GetTimeDataByGUIDAndCompletedActionType(field.OwnerUID, timer) is { } running
            ? running.TimestampEnd - running.TimestampStart
            : -1;

    public void LetPass(double seconds)
    {
        Game.LetPass(TimeSpan.FromSeconds(seconds));
        Game.Play(0.2);
    }

    /// <summary>Closes the game and starts it again. Earlier records are no longer valid.</summary>
    public void Restart(double secondsAway = 0) => _flight.Restart(TimeSpan.FromSeconds(secondsAway));

    public void FlyTo(HotSpotData field) => FlyTo(field.Place);

    public void FlyTo(Vector3 place, float seconds = 0) => _flight.FlyTo(place, seconds);

    public void Dispose() => _flight.Dispose();
}
