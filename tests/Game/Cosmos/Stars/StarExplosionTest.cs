/*
 * Follows one star with the UID "star" through its explosion and compares three places where
 * particles can be: the world, the star's save and the player's storage. Most of the tests start
 * from Explode, which builds the star, ages it and stops as soon as the state is Explosion, so the
 * seconds played afterwards count from there. The helper properties look everything up anew, which
 * lets a test go on after a restart.
 */
namespace Quenvell.Tests;

/// <summary>The player is there when their star explodes, and gathers what it throws out, now or at their next visit.</summary>
public sealed class StarExplosionTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    /// <summary>
    /// The star must have been built before this is used, since the lookup is taken to succeed.
    /// </summary>
    private StarData Star => Game.Get<StarMediator>().GetDataFromSave("star")!;

    /// <summary>
    /// Counts particles lying or flying in the world, not those noted in the save.
    /// </summary>
    private int Particles => Game.Get<World>().Query<StarExplosionParticleComponentData, ParticleComponentData>().Count;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_player_can_only_watch_until_the_core_and_everything_thrown_out_lie_there()
    {
        Explode();
        Assert.True(Game.Get<GameInputModel>().IsBlocked && Game.Get<PlayerStorageManager>().BlockResourceGameInteractions);
        // Three seconds in, all 52 particles are out but the core is not; 1.5 seconds later the
        // core lies there and the player is free again.
        Game.Play(3);
        Assert.Equal((52, 0), (Particles, _player.Count(GameEntityTypeEnum.StarCore)));
        Game.Play(1.5);
        AssertFree();
        Assert.Equal(StarStateEnum.StarCore, Star.CurrentStarState);
        // Compared with the save instead of 52, because a particle the player has already picked
        // up is gone from both.
        Assert.Equal((CollectionUtils.Sum(Star.PersistentParticlesToCollect), 1), (Particles, _player.Count(GameEntityTypeEnum.StarCore)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_explosion_waits_while_a_window_is_open_or_a_lesson_points_at_something(bool isLesson)
    {
        Game.Load(SceneTypeEnum.UI);
        Game.Make<SceneObject>("Stars/ExplosionOverlay.xml");
        _player.BuildStar();
        Game.LetPass(TimeSpan.FromSeconds(61));
        _player.Enter("star");
        Game.Play(1.5);
        // The obstacle has to be there before the star's life runs out, or the explosion would
        // begin at once.
        if (isLesson) Game.Fire(new HighlightElementSignal { UIElementToHighlight = UITypeEnum.UpgradesButton, IsHighlighted = true });
        else Game.Fire(WindowSignal.Open(WindowTypeEnum.ResourcesContainerWindow));
        Game.LetPass(TimeSpan.FromSeconds(181));
        // Checks each tick of the five seconds, so even a brief change of state or glare fails.
        for (var tick = 0; tick < 5 * GameTime.TicksPerSecond; tick++)
        {
            Game.Tick();
            Assert.Equal((StarStateEnum.Life, 1), (Star.CurrentStarState, Game.Host.Stage.Main!.Glare));
        }

        // Both obstacles are cleared in either case, so one ending serves the window and the
        // lesson.
        Game.Fire(new CloseAllWindowsSignal());
        Game.Fire(new HighlightElementSignal());
        Game.PlayUntil(() => Star.CurrentStarState == StarStateEnum.Explosion);
    }

    [Fact]
    public void The_words_on_an_explosion_grow_stay_for_three_seconds_and_shrink()
    {
        Game.Load(SceneTypeEnum.UI);
        Game.Fire(new StarExplosionLabelWindowSignal { Text = "Star's exploding" });
        Game.Tick();
        var sign = Game.FindWindow(WindowTypeEnum.StarExplosionLabelWindow).Object.Find("Sign")!;
        // The seconds are steps, not points in time: the sizes are checked after 0, 0.8, 3.6 and
        // 4.3 seconds.
        foreach (var (seconds, size) in ((double, float)[])[(0, 0), (0.8, 1), (2.8, 1), (0.7, 0)])
        {
            Game.Play(seconds);
            Assert.Equal(size, sign.Scale.X, 0.1);
        }
    }

    [Fact]
    public void A_player_who_leaves_half_way_gets_everything_back_and_finds_the_rest_at_their_next_visit()
    {
        Explode();
        // Changing the layer takes the player away while the explosion still blocks them; the
        // block must be lifted without a return to the star.
        Game.Show(LayerTypeEnum.Atom);
        Game.Play(3);
        AssertFree();
        _player.Restart();
        _player.Enter("star");
        Game.Play(1.5);
        // Nothing may be lost or doubled by the restart: what is still noted in the save and what
        // the player carries add up to the 52 thrown out.
        Assert.Equal(52, CollectionUtils.Sum(Star.PersistentParticlesToCollect) + Game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount);
        Assert.Equal(CollectionUtils.Sum(Star.PersistentParticlesToCollect), Particles);
    }

    [Fact]
    public void A_player_who_arrives_during_the_explosion_finds_everything_that_was_thrown_out()
    {
        // Without Enter the player is elsewhere when it starts, so no particles exist in the world
        // on arrival.
        Explode(isWatched: false);
        _player.Enter("star");
        Assert.Equal((StarStateEnum.Explosion, 0), (Star.CurrentStarState, Particles));
        Game.PlayUntil(() => Game.Get<SpaceMediator>().ShownStar == Star);
        // News about another star must not end the explosion that is being tracked for this one.
        Game.Fire(new StarStateUpdatedSignal { GUID = "other", StarState = StarStateEnum.Explosion });
        Assert.NotNull(Game.Get<StarExplosion>().SecondsSince(Star)); // So they see the rest of it.
        Game.PlayUntil(() => Star.CurrentStarState == StarStateEnum.StarCore);
        Game.Play(1);
        Assert.Equal(52, Particles + Game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount);
    }

    [Fact]
    public void One_tachyon_gathers_all_particles_of_the_star_once()
    {
        _player.BuildStar();
        Star.CurrentStarState = StarStateEnum.StarCore;
        // Set before Enter, so that the visit finds exactly these seven particles.
        Star.PersistentParticlesToCollect = new() { [ParticleTypeEnum.Carbon] = 7 };
        Game.Pay(ResourceTypeEnum.Tachyon, 5);
        _player.Enter("star");
        Game.Play(1.5);
        Game.Get<SpaceAdapter>().UpdateView(default); // The world is busy with something else before.
        // Fired twice with no tick between, yet only one of the five tachyons may be spent.
        for (var i = 0; i < 2; i++) Game.Get<SignalBus>().Fire(new StarExplosionParticleAutoCollectSignal());
        var world = Game.Get<World>();
        var near = Game.Get<PlayerManager>().GetPlayerPosition()!.Value;
        // Puts one particle next to the player, so that it is caught by hand while the others are
        // gathered for the tachyon.
        world.Jump(world.Query<StarExplosionParticleComponentData, Transform>().First(), new Transform(near.Flat()));
        Game.Play(2);
        var carried = Game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount;
        Assert.NotEqual(0, carried);
        // Caught particles must not be paid out again: if the player carries 1, the wallet gets 6
        // carbon.
        Assert.Equal((4, 7 - carried, 0), (Game.Owned(ResourceTypeEnum.Tachyon), Game.Owned(ResourceTypeEnum.Carbon), Particles));
    }

    [Fact]
    public void Particles_that_are_caught_on_the_way_out_do_not_return()
    {
        Explode();
        Game.Play(4.5);
        // Taken before leaving, as particles may already have been caught by now; the first
        // element has no name of its own, hence Item1 below.
        var before = (CollectionUtils.Sum(Star.PersistentParticlesToCollect), Game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount);
        Game.Fire(new BackToGalaxyViewSignal());
        for (var i = 0; i < 60; i++)
        {
            // Everything drifts to where the player is.
            foreach (var thrown in Game.Get<World>().Query<StarExplosionParticleComponentData, Transform>().InOrder())
                Game.Get<World>().Jump(thrown, new Transform(Game.Get<PlayerManager>().GetPlayerPosition()!.Value.Flat()));
            Game.Tick();
        }

        var carried = Game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount;
        // Makes sure that something was caught on the way out, since the sum below would also hold
        // if nothing had moved.
        Assert.True(carried > before.ParticlesInPlayerStorageCount);
        Assert.Equal(before.Item1 + before.ParticlesInPlayerStorageCount, CollectionUtils.Sum(Star.PersistentParticlesToCollect) + carried);
    }

    /// <summary>
    /// The 61 seconds finish the building and the 181 seconds use up the star's life. The visit
    /// lies between them, so a watching player has arrived before the explosion. With isWatched
    /// false the player never enters.
    /// </summary>
    private void Explode(bool isWatched = true)
    {
        _player.BuildStar();
        Game.LetPass(TimeSpan.FromSeconds(61));
        if (isWatched) _player.Enter("star");
        Game.Play(1.5);
        Game.LetPass(TimeSpan.FromSeconds(181));
        Game.PlayUntil(() => Star.CurrentStarState == StarStateEnum.Explosion);
    }

    /// <summary>
    /// Both blocks must be gone; one that remains is enough to fail.
    /// </summary>
    private void AssertFree() => Assert.False(Game.Get<GameInputModel>().IsBlocked || Game.Get<PlayerStorageManager>().BlockResourceGameInteractions);
}
