namespace Quenvell.Play;

/// <summary>What a script can see of the running game, and some actions for simulated players.</summary>
public sealed class PlayView(Application game)
{
    /// <summary>Position of the pilot, or null if there is none in the world.</summary>
    public Vector3? Pilot => IsInSpace && game.Get<World>().FindPlayerPlace() is { } place
        ? place // In space the pilot is drawn nearer to the camera than they fly.
        : game.Get<PlayerManager>().GetPlayerPosition();

    /// <summary>Distances and speeds relative to those in the first layers.</summary>
    internal float Scale => IsInSpace ? game.Get<CameraManager>().CameraDistance / 200 : 1;

    private bool IsInSpace => game.Get<GameECSViewsManager>().CurrentLayerType == LayerTypeEnum.Space;

    internal int Load => game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount;

    internal int Capacity => game.Get<PlayerStorageManager>().PlayerStorageCapacity;

    internal Vector3? Singularity =>
        game.Get<World>().Singleton<InitialSingularityComponentData>() is { Exists: true } found
            ? game.Get<World>().Get<Transform>(found.Entity).Position
            : null;

    /// <summary>The nearest particle, or null. Particles that the singularity swallows are left out, since the player can't reach them.</summary>
    internal Vector3? FindParticle(ResourceTypeEnum only = ResourceTypeEnum.None)
    {
        if (Pilot is not { } pilot) return null;
        Vector3? nearest = null;
        var singularity = game.Get<InitialSingularityReach>();
        foreach (var (particle, transform) in game.Get<World>().Query<ParticleComponentData, Transform>().Each<ParticleComponentData, Transform>())
        {
            var place = transform.Position;
            if (singularity.Covers(place) || (only != ResourceTypeEnum.None && particle.ResourceType != only)) continue;
            if (nearest is null || Vector3.DistanceSquared(place, pilot) < Vector3.DistanceSquared(nearest.Value, pilot)) nearest = place;
        }

        return nearest;
    }

    /// <summary>The first visible widget with this name, beginning at the topmost canvas. "Stock/CreateButton" is the button within the widget Stock.</summary>
    public Widget? FindWidget(string name)
    {
        var way = name.Split('/');
        var found = game.Get<Canvases>().Shown.Reverse().Select(canvas => FindShown(canvas, way[0])).FirstOrDefault(static found => found is not null);
        foreach (var next in way.Skip(1)) found = found is null ? null : FindShown(found, next);
        return found;
    }

    /// <summary>The first visible widget with this name, or null if a click on its middle wouldn't reach it, for example because something covers it.</summary>
    public Widget? FindPressable(string name) => FindWidget(name) is { } widget && CanPress(widget) ? widget : null;

    /// <summary>The first widget with this name within one window, or null if a click on its middle wouldn't reach it.</summary>
    internal Widget? FindPressable(string name, SceneObject within) => FindShown(within, name) is { } widget && CanPress(widget) ? widget : null;

    internal bool CanPress(Widget widget) => game.Get<CanvasPointer>().Reaches(widget);

    /// <summary>Reads a number of the game, such as "wallet Quark", "storage", "free storage", "level" or "upgrade CollectRadius".</summary>
    /// <exception cref="FormatException">There is no number with this name.</exception>
    public double Number(string what) => Number(Reader(what));

    internal double Number(Func<Application, double> read) => read(game);

    /// <summary>Simulated players call this all the time, so it must be fast.</summary>
    private static Widget? FindShown(SceneObject parent, string name)
    {
        for (var i = 0; i < parent.Children.Count; i++)
        {
            if (parent.Children[i] is not { Active: true } child || child is Widget { Alpha: 0 }) continue;
            if ((child.Name == name ? child as Widget : FindShown(child, name)) is { } found) return found;
        }

        return null;
    }

    internal bool CanBuy(UpgradeTypeEnum upgrade) => game.Get<UpgradesManager>().CanBuy(upgrade);

    /// <summary>Whether the player could pay the next level after unloading their storage.</summary>
    internal bool CanBuyAtHome(UpgradeTypeEnum upgrade) => game.Get<UpgradesManager>().StateOf(upgrade) is { CanAdvance: true, QuarkCost: var cost }
        && cost <= Load + game.Get<ResourcesMediator>().ReturnResourceValue(ResourceTypeEnum.Quark);

    internal void Buy(UpgradeTypeEnum upgrade) => game.Run(() => game.Get<UpgradesManager>().Buy(upgrade));

    /// <summary>
    /// Finds the particles within a distance of the pilot. Those in the singularity or beyond the border are left out, since the player can't gather them.
    /// </summary>
    internal void LookAround(float distance, List<Vector3> found)
    {
        found.Clear();
        var pilot = Pilot ?? default;
        var border = game.Get<PlayableAreaManager>().CurrentWorldSizeArea;
        var singularity = game.Get<InitialSingularityReach>();
        foreach (ref readonly var particle in game.Get<World>().Query<ParticleComponentData, Transform>().Each<Transform>())
        {
            if (Vector3.Distance(particle.Position, pilot) > distance || particle.Position.Length() > border || singularity.Covers(particle.Position))
                continue;
            found.Add(particle.Position);
        }
    }

    /// <summary>The position of the stick for flying towards a place.</summary>
    internal Vector2 StickTowards(Vector3 place)
    {
        var way = place - (Pilot ?? place);
        var view = game.Get<Stage>().Main?.View ?? default;
        return new Vector2(Vector3.Dot(way, view.Right), Vector3.Dot(way, view.Forward.Flat().Direction())).AtMost(1);
    }

    internal PlayReport Report() => new(
        game.Get<ResourcesMediator>().GetPlayerResources().Where(static pair => pair.Value != 0).ToDictionary(),
        (int)Number("storage"),
        (int)Number("level"),
        Enum.GetValues<UpgradeTypeEnum>().Select(upgrade => (upgrade, Level: game.Get<UpgradesManager>().GetUpgradeLevel(upgrade)))
            .Where(static bought => bought.Level > 0).ToDictionary(static bought => bought.upgrade, static bought => bought.Level));

    /// <summary>Returns a service of the running game.</summary>
    internal T Get<T>() where T : class => game.Get<T>();

    internal static Func<Application, double> Reader(string what) => what.Split(' ') switch
    {
        ["wallet", var name] when Enum.TryParse<ResourceTypeEnum>(name, out var resource) =>
            game => game.Get<ResourcesMediator>().ReturnResourceValue(resource),
        ["upgrade", var name] when Enum.TryParse<UpgradeTypeEnum>(name, out var upgrade) => game => game.Get<UpgradesManager>().GetUpgradeLevel(upgrade),
        ["storage"] => game => game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount,
        ["free", "storage"] => game => game.Get<PlayerStorageManager>().FreeSpace,
        ["level"] => game => game.Get<ExperienceManager>().CurrentPlayerLevel,
        var words => PlayWords.Number(words) ?? throw new FormatException($"nothing is called '{what}'"),
    };
}

/// <summary>What the player owns at the end of a script.</summary>
public sealed record PlayReport(
    IReadOnlyDictionary<ResourceTypeEnum, double> Wallet, int Storage, int Level, IReadOnlyDictionary<UpgradeTypeEnum, int> Upgrades);
