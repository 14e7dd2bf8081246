namespace Quenvell.Game.ECS;

public sealed class GravitonCollectSystemParameters : ISystemParameters
{
    /// <summary>The gravitons that take in particles now, and whether each only takes the rest of earlier cycles from its field.</summary>
    public readonly Dictionary<string, bool> Due = [];
}

/// <summary>Lets a graviton take in the field particles that it holds. Free particles keep circling.</summary>
public sealed class GravitonCollectSystem(World world, GameTime time, ParticleCollector collector, LateBeats late, SignalBus signalBus)
    : ScenarioSystem<GravitonCollectSystemParameters>(SystemTypeEnum.GravitonCollectSystem)
{
    /// <summary>Particles are drawn above their position, so the target lies below the core.</summary>
    private static readonly Vector3 Core = new(0, GravitonPainter.CoreHeight - 3, 0);

    private readonly Query _held = world.Query<GravitonParticleComponentData, ParticleComponentData, HotSpotParticleComponentData>();
    private readonly Query _gravitons = world.Query<GravitonComponentData>();

    protected override void Run(GravitonCollectSystemParameters parameters)
    {
        var meals = FindMeals(parameters.Due);
        parameters.Due.Clear(); // Also if one of them fails, since the next beat starts a new step only then.
        foreach (var particle in _held.InOrder())
        {
            var held = world.Get<GravitonParticleComponentData>(particle);
            if (!meals.TryGetValue(held.Graviton, out var meal)) continue;
            var isOwn = world.Get<HotSpotParticleComponentData>(particle).OwnerUID == meal.Graviton.ParentUID;
            if (!meal.HasRoom(isOwn)) continue;
            var resource = world.Get<ParticleComponentData>(particle).ResourceType;
            if (collector.Collect(particle, held.GravitonPosition + Core)) meal.Add(resource, isOwn);
        }

        collector.ReportCollected();
        foreach (var (graviton, meal) in meals) Finish(graviton, meal);
    }

    private Dictionary<Entity, Meal> FindMeals(Dictionary<string, bool> due)
    {
        var meals = new Dictionary<Entity, Meal>(due.Count);
        foreach (var (entity, data) in _gravitons.Each<Entity, GravitonComponentData>())
        {
            var graviton = data.Graviton;
            if (due.TryGetValue(graviton.UID, out var isLate)) meals[entity] = new Meal(graviton, isLate);
        }

        return meals;
    }

    private void Finish(Entity graviton, Meal meal)
    {
        if (meal.Resources.Count > 0)
        {
            world.Get<GravitonComponentData>(graviton).SwallowedAt = time.Elapsed;
            signalBus.Fire(new GravitonStorageCollectSignal { GravitonUID = meal.Graviton.UID, ResourcesToStorage = meal.Resources });
        }

        late.Note(meal.Graviton, meal.CountOfOwnField, meal.IsLate);
    }

    /// <summary>What a graviton takes in at a time.</summary>
    private sealed class Meal(GravitonData graviton, bool isLate)
    {
        private readonly int _most = graviton.FreeSpace;
        private readonly int _mostOfOwnField = isLate ? graviton.MissingFromCycle : int.MaxValue;
        private int _count;

        public GravitonData Graviton => graviton;

        public bool IsLate => isLate;

        public int CountOfOwnField { get; private set; }

        public Dictionary<ResourceTypeEnum, int> Resources { get; } = [];

        public bool HasRoom(bool isOfOwnField) => _count < _most && (!isOfOwnField || CountOfOwnField < _mostOfOwnField);

        public void Add(ResourceTypeEnum resource, bool isOfOwnField)
        {
            _count++;
            if (isOfOwnField) CountOfOwnField++;
            CollectionUtils.AddValueToResources(Resources, resource, 1);
        }
    }
}
