/*
 * Puts the particles that have a FigureComponentData through three checks: they hold their
 * distance while they turn, keep clear of game entities with a ProximityCircle, and fill electron
 * shells in the atom layer. Each test gets its own game, opened in the QGP layer by the
 * constructor and disposed afterwards. FindAll reads place and figure together, and its entity
 * keys tie a later snapshot to an earlier one.
 */
namespace Quenvell.Tests;

public sealed class FigureTest : IDisposable
{
    private readonly PlayedGame _game = new();
    private readonly World _world;

    public FigureTest()
    {
        _world = _game.Get<World>();
        _game.OpenWorld();
        _game.Show(LayerTypeEnum.QGP);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Particles_around_home_turn_in_figures_that_keep_their_shape()
    {
        var before = FindAll();
        Assert.InRange(before.Count, 100, 2000);

        _game.Play(10);

        // Measures from the present Middle to the present place: a particle with Distance 12
        // counts at 11.5 but not at 13.5.
        var kept = FindAll().Values.Count(static particle =>
            MathF.Abs(Vector3.Distance(particle.Place, particle.Figure.Middle) - particle.Figure.Distance) < 1);
        Assert.InRange(kept, before.Count * 0.95, before.Count);
        // Holding the distance would also succeed if nothing moved, so the outer particles must
        // have travelled more than 2 as well.
        Assert.All(FindAll().Where(static particle => particle.Value.Figure.Distance > 5), particle =>
            Assert.True(Vector3.Distance(particle.Value.Place, before[particle.Key].Place) > 2));
    }

    [Fact]
    public void Figures_keep_away_from_fields_and_buildings()
    {
        // The circle is tested at the place of its own entity, since ProximityCircle is handed its
        // Transform separately.
        foreach (var neighbour in _world.Query<GameEntityComponentData, Transform, ProximityCircle>().InOrder())
        {
            var (circle, at) = (_world.Get<ProximityCircle>(neighbour), _world.Get<Transform>(neighbour));
            Assert.DoesNotContain(FindAll().Values, particle => circle.Touches(at, particle.Place));
        }
    }

    [Fact]
    public void Among_the_atoms_electrons_circle_nuclei_in_shells_the_inner_ones_faster()
    {
        _game.Show(LayerTypeEnum.Atom);
        _game.Play(1);

        // The shared Middle stands for the nucleus, so the grouping needs no link from an electron
        // to its atom.
        var atoms = FindAll().Values.Select(static particle => particle.Figure).GroupBy(static figure => figure.Middle).ToList();
        Assert.Contains(atoms, static atom => atom.Count() == 28);
        Assert.All(atoms, static atom =>
        {
            // Rounding puts electrons at 7.9 and 8.1 into the same shell 8, as small errors in
            // Distance must not split one.
            var shells = atom.GroupBy(static electron => MathF.Round(electron.Distance)).OrderBy(static shell => shell.Key).ToList();
            Assert.True(shells.Zip([2, 8, 18]).All(static shell => shell.First.Count() <= shell.Second));
            // One electron speaks for the speed of its shell. The sort is stable, so shells of
            // equal speed pass too.
            Assert.Equal(shells, shells.OrderByDescending(static shell => MathF.Abs(shell.First().Turn)));
        });
    }

    private Dictionary<Entity, (Vector3 Place, FigureComponentData Figure)> FindAll()
    {
        var found = new Dictionary<Entity, (Vector3, FigureComponentData)>();
        foreach (var particle in _world.Query<FigureComponentData, Transform>().InOrder())
            found[particle] = (_world.Get<Transform>(particle).Position, _world.Get<FigureComponentData>(particle));
        return found;
    }
}
