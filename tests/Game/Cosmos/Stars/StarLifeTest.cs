/*
 * Drives a star from Build through Life and Explosion to StarCore and on to a remnant, by letting
 * time pass, by restarting the game after an absence, or by setting the state directly. The tests
 * read the star from the save each time, so they see its current state after a restart too. They
 * also cover what the star does to the player, and what is taken from it.
 */
namespace Quenvell.Tests;

/// <summary>A star goes through its stages in time, wherever the player is, and also while the game is closed.</summary>
public sealed class StarLifeTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    private StarData Star => Game.Get<StarMediator>().GetDataFromSave("star")!;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_star_is_built_burns_explodes_and_leaves_its_core()
    {
        _player.BuildStar();
        Assert.Equal((StarStateEnum.Build, "Ovandel"), (Star.CurrentStarState, Game.Get<StarMediator>().GetStarName(Star.NameIndex)));
        Game.LetPass(TimeSpan.FromSeconds(61));
        Assert.Equal(StarStateEnum.Life, Star.CurrentStarState);
        Game.LetPass(TimeSpan.FromSeconds(181));
        // The explosion needs played time; the core is only there once it has run.
        Game.Play(5);
        Assert.Equal(StarStateEnum.StarCore, Star.CurrentStarState);
        Assert.Equal(20, Star.PersistentParticlesToCollect[ParticleTypeEnum.Carbon]);
    }

    [Fact]
    public void A_star_that_is_finished_while_the_game_is_closed_begins_to_shine_for_the_player_and_its_explosion_waits_for_them()
    {
        _player.BuildStar();
        // A day is far longer than building and burning together, yet the star may only have
        // reached the start of its life, at most 5% in.
        _player.Restart(TimeSpan.FromDays(1));
        Assert.Equal(StarStateEnum.Life, Star.CurrentStarState);
        Assert.InRange(Game.Get<TimeManager>().RequestCurrentDurationRatio(Star.StarUID, CompletedActionTypeEnum.StarMaxLife), 0, 0.05);
        _player.Restart(TimeSpan.FromDays(1));
        // Even after a second day the explosion must not have been skipped: the core appears only
        // after some seconds of play.
        Assert.NotEqual(StarStateEnum.StarCore, Star.CurrentStarState);
        Game.Play(5);
        Assert.Equal(StarStateEnum.StarCore, Star.CurrentStarState);
    }

    [Fact]
    public void A_burning_star_hurts_the_player_only_close_by_and_not_on_arrival()
    {
        _player.BuildStar();
        // Listening starts before the visit, so that damage on arrival would be noticed.
        var burns = Game.Listen<StarDamageSignal>();
        _player.Enter("star");
        Game.Play(3);
        Assert.Empty(burns);
        _player.FlyTo(Star.StarPosition);
        Game.Play(1);
        Assert.NotEmpty(burns);
    }

    [Fact]
    public void Only_particles_of_the_star_are_removed_from_it_when_they_are_caught()
    {
        _player.BuildStar();
        Star.PersistentParticlesToCollect = new() { [ParticleTypeEnum.Carbon] = 2, [ParticleTypeEnum.Oxygen] = 1 };
        _player.Enter("star");
        Game.Fire(new StarCollectParticleSignal
        {
            StarUID = Star.StarUID,
            Resources = [ParticleTypeEnum.Carbon, ParticleTypeEnum.Oxygen, ParticleTypeEnum.Oxygen, ParticleTypeEnum.Iron],
        });
        // Two carbon less one leaves 1. The second oxygen exceeds the one in store, so the entry
        // disappears instead of going below zero, and iron, which the star never had, adds no
        // entry.
        Assert.Equal([new(ParticleTypeEnum.Carbon, 1)], Star.PersistentParticlesToCollect);
    }

    [Fact]
    public void The_core_of_a_star_can_be_taken_only_once()
    {
        _player.BuildStar();
        Star.CurrentStarState = StarStateEnum.StarCore;
        _player.Enter("star");
        Game.Play(1);
        // The request is repeated as by a double press; the second one must not hand out another
        // core.
        for (var i = 0; i < 2; i++)
            Game.Fire(new StarStateChangePrepareSignal { StarState = StarStateEnum.SupernovaRemnant, SupernovaRemnantType = StructureTypeEnum.WhiteDwarf });
        Game.Tick();
        Assert.Equal((StarStateEnum.SupernovaRemnant, StructureTypeEnum.WhiteDwarf), (Star.CurrentStarState, Star.SupernovaRemnantType));
        Assert.Equal(1, Game.Owned(ResourceTypeEnum.StarCore));
    }
}
