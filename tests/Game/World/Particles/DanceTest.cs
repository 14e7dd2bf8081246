/*
 * Checks that particles with a DanceComponentData keep their distance from the middle they turn
 * around, stay out of the circles of game entities, and form shells in the atom layer. The
 * constructor opens a fresh world in the QGP layer for each test. Dancers takes a snapshot keyed
 * by entity, so that a test can compare places before and after some time.
 */
namespace Quenvell.Tests;

public sealed class DanceTest : IDisposable
{
    private readonly PlayedGame _game = new();
    private readonly World _world;

    public DanceTest()
    {
        _world = _game.Get<World>();
        _game.OpenWorld();
        _game.Show(LayerTypeEnum.QGP);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Particles_around_home_dance_in_figures_that_keep_their_shape()
    {
        var before = Dancers();
        Assert.InRange(before.Count, 100, 2000);

        _game.Play(10);

        // A dancer is kept when it is less than 1 off its own Distance. Of 1000 dancers at the
        // start, at least 950 must still be so.
        var kept = Dancers().Count(dancer => MathF.Abs(Vector3.Distance(dancer.Value.Place, dancer.Value.Dance.Middle) - dancer.Value.Dance.Distance) < 1);
        Assert.InRange(kept, before.Count * 0.95, before.Count);
        // Dancers close to their middle cover little ground, so they are left out. The lookup
        // throws for a dancer that was not there before, which fails the test too.
        Assert.All(Dancers().Where(static dancer => dancer.Value.Dance.Distance > 5), dancer =>
            Assert.True(Vector3.Distance(dancer.Value.Place, before[dancer.Key].Place) > 2));
    }

    [Fact]
    public void Dancing_particles_keep_away_from_fields_and_buildings()
    {
        foreach (var neighbour in _world.Query<GameEntityComponentData, Transform, ProximityCircle>().InOrder())
        {
            var (circle, at) = (_world.Get<ProximityCircle>(neighbour), _world.Get<Transform>(neighbour));
            Assert.DoesNotContain(Dancers().Values, dancer => circle.Touches(at, dancer.Place));
        }
    }

    [Fact]
    public void Among_the_atoms_electrons_circle_nuclei_in_shells_the_inner_ones_faster()
    {
        _game.Show(LayerTypeEnum.Atom);
        _game.Play(1);

        // Electrons form one atom when their Middle is exactly equal, without any tolerance.
        var atoms = Dancers().Values.Select(static dancer => dancer.Dance).GroupBy(static dance => dance.Middle).ToList();
        Assert.Contains(atoms, static atom => atom.Count() == 28);
        Assert.All(atoms, static atom =>
        {
            var shells = atom.GroupBy(static electron => MathF.Round(electron.Distance)).OrderBy(static shell => shell.Key).ToList();
            // Zip pairs the shells from the inside out with their limits, which add up to the 28
            // electrons expected above.
            Assert.True(shells.Zip([2, 8, 18]).All(static shell => shell.First.Count() <= shell.Second));
            // The shells are sorted by distance already, so sorting them by falling speed must
            // change nothing. The sign of Turn is only its direction and is dropped.
            Assert.Equal(shells, shells.OrderByDescending(static shell => MathF.Abs(shell.First().Turn)));
        });
    }

    private Dictionary<Entity, (Vector3 Place, DanceComponentData Dance)> Dancers()
    {
        var dancers = new Dictionary<Entity, (Vector3, DanceComponentData)>();
        foreach (var dancer in _world.Query<DanceComponentData, Transform>().InOrder())
            dancers[dancer] = (_world.Get<Transform>(dancer).Position, _world.Get<DanceComponentData>(dancer));
        return dancers;
    }
}
