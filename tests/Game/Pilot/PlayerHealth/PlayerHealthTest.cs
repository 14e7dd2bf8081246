/*
 * Checks the health rules without a flown world: limits, death, healing, and damage from particles
 * and stars. The tests send the signals that the world would send, then read the health manager or
 * the signals that it causes. Star damage and protection depend on time, so those tests play on
 * and measure the loss over a span.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class PlayerHealthTest : IDisposable
{
    private readonly PlayedGame _game = new();

    private PlayerHealthManager Health => _game.Get<PlayerHealthManager>();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Health starts at 100 and stays within 0 and 100: -5 and 10 end at 100, not 105; -97 and -5
    /// end at 0, not -2. In the last case the dead player is hit twice more and then healed by 50,
    /// but stays at 0 and has died once.
    /// </summary>
    [Theory]
    [InlineData(new[] { -5, 10 }, 100, 0)]
    [InlineData(new[] { -95, 90 }, 95, 0)]
    [InlineData(new[] { -97, -5 }, 0, 1)]
    [InlineData(new[] { -100, -5, -5, 50 }, 0, 1)]
    public void Health_has_its_limits_and_one_dies_once(int[] changes, int left, int deaths)
    {
        var dead = _game.Listen<PlayerDeadSignal>();
        foreach (var change in changes) _game.Fire(new ChangePlayerHealthSignal { HealthValue = change });

        Assert.Equal((left, deaths, left == 100), (Health.CurrentPlayerHealth, dead.Count, Health.IsFullHealth));
        _game.Tick();
        // What is left must come back from the save, a health of 0 included.
        _game.Restart();
        Assert.Equal(left, Health.CurrentPlayerHealth);
    }

    [Fact]
    public void A_respawned_player_has_all_the_health_that_they_bought()
    {
        _game.Pay(Quark, 120);
        _game.Do(() => _game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.PlayerHealth));
        // More than the bought maximum of 125, so this kills, and the respawn has to fill up to
        // 125 rather than 100.
        _game.Fire(new ChangePlayerHealthSignal { HealthValue = -200 });
        _game.Fire(new PlayerRespawnSignal());
        Assert.Equal((125, 1), (Health.CurrentPlayerHealth, Health.Ratio));
    }

    /// <summary>
    /// With 9 health missing, a point costs two resources: 10 heal 5; 30 would heal 15 but only 9
    /// are needed, for 18; a single one heals nothing and is not taken.
    /// </summary>
    [Theory]
    [InlineData(10, 5, 10)]
    [InlineData(30, 9, 18)]
    [InlineData(1, 0, 0)]
    public void Healing_takes_no_more_than_it_heals(int resources, int healed, int cost)
    {
        _game.Fire(new ChangePlayerHealthSignal { HealthValue = -9 });
        Assert.Equal((healed, cost), Health.CalculateHealing(resources));
    }

    [Fact]
    public void Only_the_first_atom_brings_a_warning()
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        var lessons = game.Listen<TutorialSignal>();
        game.Carry(Hydrogen, 1);
        game.Carry(Hydrogen, 1);
        // Another atom after the healing structure is built must not repeat the warning either.
        game.Build(StructureTypeEnum.HealingStructure);
        game.Carry(Hydrogen, 1);
        Assert.Single(lessons, static lesson => lesson.TutorialTypeToPlay == TutorialTypeEnum.FirstDamageTutorial);
    }

    [Fact]
    public void Hydrogen_and_helium_hurt_and_quarks_do_not()
    {
        var hits = _game.Listen<ReceivedDamageSignal>();
        Collect(Quark, 50);
        Collect(Hydrogen, 3);
        Collect(Helium, 2);
        _game.Tick(2);
        // The quarks add nothing, and three hydrogen and two helium arrive as one hit of 5, not as
        // one for each atom.
        Assert.Equal([new ReceivedDamageSignal(DamageSourceTypeEnum.Particle, 5)], hits);
        Assert.Equal(95, Health.CurrentPlayerHealth);
    }

    [Fact]
    public void A_star_hurts_while_the_player_is_near_and_it_burns()
    {
        var star = new StarData { StarUID = "sun", CurrentStarState = StarStateEnum.Life };
        _game.Get<StarMediator>().GetDataFromSave().Add(star);
        Meet("sun", GameEntityProximityDetectionActionTypeEnum.Enter);
        // Entering twice must not double the loss, and a star that is not in the save must do no
        // harm.
        Meet("sun", GameEntityProximityDetectionActionTypeEnum.Enter);
        Meet("long gone", GameEntityProximityDetectionActionTypeEnum.Enter);
        Assert.Equal(12, Lost(3.2));
        // Only the star's state changes here, with no exit or new entry: the loss stops with the
        // explosion and resumes when the star burns again.
        star.CurrentStarState = StarStateEnum.Explosion;
        Assert.Equal(0, Lost(3.2));
        star.CurrentStarState = StarStateEnum.Life;
        Assert.Equal(12, Lost(3.2));
        Meet("sun", GameEntityProximityDetectionActionTypeEnum.Exit);
        // One exit is enough, although the player entered twice.
        Assert.Equal(0, Lost(3.2));
    }

    [Fact]
    public void Damage_during_protection_does_not_follow_afterwards()
    {
        var protection = _game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Damage);
        _game.Tick(10);
        Collect(Hydrogen, 3);
        _game.Tick(10);
        // The 3 damage collected under protection is dropped, not put off: nothing is lost once it
        // ends, while the same atoms collected later cost 3.
        protection.End();
        Assert.Equal(0, Lost(1));
        Collect(Hydrogen, 3);
        Assert.Equal(3, Lost(1));
    }

    private void Collect(ResourceTypeEnum resource, int count) => _game.Fire(new ParticleDamageSignal(new() { [resource] = count }));

    private void Meet(string star, GameEntityProximityDetectionActionTypeEnum action) =>
        _game.Fire(new StarDamageSignal(StructureTypeEnum.StarPopulationIII, star, action));

    /// <summary>
    /// Plays for the given time and returns the health lost in it, positive for a loss.
    /// </summary>
    private int Lost(double seconds)
    {
        var before = Health.CurrentPlayerHealth;
        _game.Play(seconds);
        return before - Health.CurrentPlayerHealth;
    }
}
