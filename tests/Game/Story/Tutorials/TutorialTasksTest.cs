/*
 * Starts tutorial tasks through TutorialAdapter in a running world and counts the
 * GoToNextStepSignal reports that come back. xUnit builds a new instance of the class for each
 * test, so world and reports are not shared. The constructor subscribes before a test starts its
 * task, so _reports also holds a report that comes too early.
 */
namespace Quenvell.Tests;

public sealed class TutorialTasksTest : IDisposable
{
    private static readonly Vector3 Place = new(50, 0, 20);

    private readonly PlayerInWorld _world = new();
    private readonly List<GoToNextStepSignal> _reports;

    public TutorialTasksTest() => _reports = _world.Game.Listen<GoToNextStepSignal>();

    private TutorialAdapter Tasks => _world.Game.Get<TutorialAdapter>();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_marked_place_waits_until_the_players_circle_touches_it()
    {
        // The upgrade value is read from the game, so the limit follows the configured collect
        // radius.
        var touch = 13 + _world.Game.Get<UpgradesManager>().GetUpgradeValue(UpgradeTypeEnum.CollectRadius);
        _world.Game.Do(() => Tasks.TutorialReachPointStep(ReachPointTypeEnum.FlashingPoint, Place));
        // Stops one unit outside the limit and then one inside, which pins the touching distance
        // to a range of two units.
        _world.FlyTo(Place - new Vector3(0, 0, touch + 1), 0.5f);
        Assert.Empty(_reports);
        _world.FlyTo(Place - new Vector3(0, 0, touch - 1), 0.2f);
        Assert.Single(_reports);
        Assert.True(_world.World.Query<ReachPointComponentData>().IsEmpty);
    }

    [Fact]
    public void Particles_are_reported_when_they_are_there_and_when_the_player_has_them_all()
    {
        _world.Game.Do(() => Tasks.TutorialHotSpotParticlesSpawn(default, 6, Place, 5));
        _world.Game.Tick(5);
        Assert.Single(_reports);
        Assert.Equal(6, _world.World.Query<TutorialParticleComponentData>().Count);

        _world.FlyTo(Place);
        _world.Game.PlayUntil(() => _world.World.Query<TutorialParticleComponentData, ParticleComponentData>().IsEmpty);
        // The last particle may vanish before its report is fired, so a few more ticks pass before
        // counting.
        _world.Game.Tick(3);
        Assert.Equal(2, _reports.Count);
    }

    [Fact]
    public void Particles_stay_while_the_player_leaves_and_returns()
    {
        _world.Game.Do(() => Tasks.TutorialHotSpotParticlesSpawn(default, 6, Place, 5));
        _world.Game.Tick(5);
        _world.Game.MoveTo(new Vector2Int(6, 6));
        _world.Game.MoveTo(default);
        // The one report is that of the spawning; a second would mean that the particles counted
        // as collected when the player left.
        Assert.Equal((1, 6), (_reports.Count, _world.World.Query<TutorialParticleComponentData, ParticleComponentData>().Count));
    }

    [Fact]
    public void Nothing_is_left_of_a_task_that_is_no_longer_awaited()
    {
        _world.Game.Do(() =>
        {
            Tasks.TutorialReachPointStep(ReachPointTypeEnum.FlashingPoint, Place);
            Tasks.TutorialHotSpotParticlesSpawn(default, 6, Place, 5);
            Tasks.Clear();
        });
        // Flying to the place would set off both tasks if Clear had left either of them.
        _world.FlyTo(Place);
        Assert.Empty(_reports);
        Assert.True(_world.World.Query<TutorialParticleComponentData>().IsEmpty);
    }
}
