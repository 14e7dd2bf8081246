namespace Quenvell.UI;

/// <summary>Finds fields, stars, planets and buildings on the screen, for signs that must not cover them.</summary>
public sealed class ThingsOnScreen(World world, CivilizationMediator civilizations, Stage stage)
{
    /// <summary>Size of a planet with its rings to each side, and with its buildings above, relative to its radius.</summary>
    private const float Breadth = 1.3f, Height = 1.7f;

    /// <summary>Radius of a star that is seen from far above, or that has no planets.</summary>
    private const float StarRadius = 60;

    /// <summary>Half the size that a star takes on the screen at least, with the sign of a wish below it. In units of the canvas.</summary>
    private const float StarWithSign = 40;

    /// <summary>Radius of the area around equipment that its label needs, relative to the radius of its mark.</summary>
    private const float EquipmentWithLabel = 2;

    private readonly Query _fields = world.Query<FieldComponentData>();
    private readonly Query _planets = world.Query<PlanetComponentData, Transform>();
    private readonly Query _buildings = world.Query<StructureComponentData, Transform, ProximityCircle>();
    private readonly Query _far = world.Query<SpaceObject>();
    private readonly Query _thrown = world.Query<StarExplosionParticleComponentData, Transform>();

    /// <summary>Returns the area of a thing in pixels. Empty while there is no camera.</summary>
    /// <param name="height">Height above the middle, relative to the size.</param>
    public Box BodyOf(Vector3 thing, float size, float height = Height)
    {
        if (stage.Main?.View is not { } view) return default;
        var place = view.ToScreen(thing);
        var radius = place.Y - view.ToScreen(thing + view.Up * size).Y;
        var breadth = Breadth * radius;
        var above = height * radius;
        return new Box(place.X - breadth, place.Y - above, 2 * breadth, above + radius);
    }

    /// <summary>Returns the area of a planet with its town in pixels. Empty while there is no camera.</summary>
    public Box BodyOf(PlanetData planet, Vector3 place, float radius) =>
        civilizations.GetDataFromSave(planet.UID) is null ? BodyOf(place, radius, height: 1) : BodyOf(place, radius);

    /// <summary>
    /// Adds the areas of all fields, the singularity and waiting equipment, each enlarged by the gap. The thing at <paramref name="own"/> is left out.
    /// </summary>
    /// <param name="share">The area of a field, relative to its radius. Signs right beside a field would look like its name.</param>
    internal void AddFields(List<Box> taken, float gap, Vector3? own, float share = 1.2f)
    {
        if (stage.Main is not { } camera) return;
        var isInLayer = false;
        foreach (var field in _fields.Each<FieldComponentData>())
        {
            isInLayer = true;
            AddCircle(field.HotSpot.Place, share * field.HotSpot.Radius, field.HotSpot.Radius);
        }

        if (isInLayer) AddCircle(Vector3.Zero, 31, 31);
        if (world.Singleton<BonusEquipmentPickUpItemComponentData>() is { Exists: true } equipment)
            AddCircle(world.Get<Transform>(equipment.Entity).Position, EquipmentWithLabel * BonusEquipmentPainter.Radius, BonusEquipmentPainter.Radius);

        void AddCircle(Vector3 place, float core, float radius)
        {
            var isOwn = own is { } about && Vector3.Distance(place, about with { Y = place.Y }) < radius;
            if (!isOwn && camera.View.Sees(place, core)) Add(taken, gap, CircleAt(place, core, camera.View));
        }
    }

    /// <summary>Adds the areas of all building sites, except the one at <paramref name="own"/>.</summary>
    internal void AddSites(List<Box> taken, float gap, Vector3? own) => AddBuildings(taken, gap, own, areBuilt: false);

    /// <summary>Adds the areas of all buildings or building sites, except the one at <paramref name="own"/>.</summary>
    internal void AddBuildings(List<Box> taken, float gap, Vector3? own, bool areBuilt)
    {
        if (stage.Main is not { } camera) return;
        foreach (var (building, place, circle) in _buildings.Each<StructureComponentData, Transform, ProximityCircle>())
        {
            if (building.IsBuilt != areBuilt || (own is { } about && circle.Touches(place, about))) continue;
            if (camera.View.Sees(place.Position, 0)) Add(taken, gap, CircleAt(place.Position, circle.Reach(place), camera.View));
        }
    }

    /// <summary>Adds the areas of stars, planets and the free orbit, except the one at <paramref name="own"/>.</summary>
    /// <param name="seconds">The areas include where the worlds will be until then, as seen from the one that is left out.</param>
    internal void AddWorlds(List<Box> taken, float gap, Vector3? own = null, float seconds = 0)
    {
        if (stage.Main is not { } camera) return;
        var least = 2 * StarWithSign * Canvas.ScaleFor(stage.Screen);
        foreach (ref readonly var thing in _far.Each<SpaceObject>())
        {
            var isStar = thing.GameEntityType == GameEntityTypeEnum.SimplifiedSolarSystem
                || (thing.GameEntityType is GameEntityTypeEnum.Star or GameEntityTypeEnum.StarCore && _planets.Count == 0);
            if (!isStar || thing.Position == own || !camera.View.Sees(thing.Position, StarRadius)) continue;
            Add(taken, gap, BodyOf(thing.Position, StarRadius).With(Box.Around(camera.View.ToScreen(thing.Position), least, least)));
        }

        var enlargement = PlanetsView.EnlargementIn(camera.View);
        var ownWay = own is { } followed && seconds > 0 ? FindWay(followed, seconds) : default;
        foreach (var (neighbour, ground) in _planets.Each<PlanetComponentData, Transform>())
        {
            if (neighbour.IsSlot && !IsAt(ground.Position, PlanetsView.SlotRadius))
                Add(taken, gap, CircleAt(ground.Position, PlanetsView.SlotRadius, camera.View));
            if (!neighbour.IsSlot && !IsAt(ground.Position, neighbour.PlanetRadius) && camera.View.Sees(ground.Position, neighbour.PlanetRadius))
            {
                var body = BodyOf(neighbour.Planet, ground.Position, neighbour.PlanetRadius * enlargement);
                var way = neighbour.PlaceAfter(ground.Position, seconds) - ground.Position;
                Add(taken, gap, Along(body, ground.Position, way - ownWay, camera.View));
            }
        }

        if (_planets.IsEmpty) return;
        ref readonly var planet = ref world.Get<PlanetComponentData>(_planets.First()); // All planets have the same star.
        var (star, starRadius) = (planet.Centre, planet.SupernovaRemnantRadius);
        if (!IsAt(star, starRadius) && camera.View.Sees(star, starRadius)) Add(taken, gap, Along(BodyOf(star, starRadius), star, -ownWay, camera.View));

        bool IsAt(Vector3 place, float radius) => own is { } about && Vector3.Distance(place, about) < radius;
    }

    /// <summary>Adds the areas of all atoms that a star has thrown out.</summary>
    internal void AddLooseAtoms(List<Box> taken, float gap)
    {
        if (stage.Main is not { } camera) return;
        foreach (ref readonly var atom in _thrown.Each<Transform>())
        {
            if (camera.View.Sees(atom.Position, 0)) Add(taken, gap, Box.Around(camera.View.ToScreen(atom.Position), gap, gap));
        }
    }

    /// <summary>Returns whether most of the visible atoms that a star has thrown out are in this area.</summary>
    internal bool AreLooseAtomsIn(in Box box)
    {
        if (stage.Main is not { } camera) return false;
        var (inside, all) = (0, 0);
        foreach (ref readonly var atom in _thrown.Each<Transform>())
        {
            if (!camera.View.Sees(atom.Position, 0)) continue;
            all++;
            if (box.Contains(camera.View.ToScreen(atom.Position))) inside++;
        }

        return 2 * inside > all;
    }

    /// <summary>Returns the area from a circle on the ground up to a point above it, in pixels. Empty while there is no camera.</summary>
    public Box Standing(Vector3 top, float radius) =>
        stage.Main?.View is { } view ? CircleAt(top.Flat(), radius, view).With(new Box(view.ToScreen(top), default)) : default;

    /// <summary>Returns how far the planet at this place moves, or zero if there is none.</summary>
    private Vector3 FindWay(Vector3 place, float seconds)
    {
        foreach (var (planet, ground) in _planets.Each<PlanetComponentData, Transform>())
        {
            if (Vector3.Distance(ground.Position, place) < planet.PlanetRadius)
                return planet.PlaceAfter(ground.Position, seconds) - ground.Position;
        }

        return default;
    }

    /// <summary>Returns the area that a body covers on its way.</summary>
    private static Box Along(in Box body, Vector3 place, Vector3 way, in CameraView view)
    {
        var shift = view.ToScreen(place + way) - view.ToScreen(place);
        return body.With(body.Moved(shift.X, shift.Y));
    }

    /// <summary>Returns the area around a circle on the ground.</summary>
    private static Box CircleAt(Vector3 place, float radius, in CameraView view)
    {
        var (middle, side) = (view.ToScreen(place), view.ToScreen(place + CameraGround.Right * radius));
        var back = view.ToScreen(place + CameraGround.Ahead * radius);
        return Box.Around(middle, 2 * MathF.Abs(side.X - middle.X), 2 * MathF.Abs(back.Y - middle.Y));
    }

    private static void Add(List<Box> taken, float gap, in Box box)
    {
        if (box is { Width: > 0, Height: > 0 }) taken.Add(box.Inset(-gap));
    }
}
