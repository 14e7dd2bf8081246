/*
 * Checks how long a jetpack is worn, using speed as the visible sign. PutOn grants it and puts it
 * on in one step, then the tests let time pass, in the running game or during a restart, and ask
 * Equipment and Speed. The test of the visible effect starts its own game at the title, so that it
 * can listen before the world is entered.
 */
using static Quenvell.Game.EquipmentTypeEnum;

namespace Quenvell.Tests;

public sealed class PlayerEquipmentTest : IDisposable
{
    private readonly PlayedGame _game = new();

    private PlayerEquipmentManager Equipment => _game.Get<PlayerEquipmentManager>();

    /// <summary>
    /// Scaled so that the normal speed is 1 and the jetpack gives 1.5.
    /// </summary>
    private float Speed => _game.Get<FlyingMediator>().GetSpeed() / 2;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_jetpack_makes_the_player_faster_until_its_time_is_up()
    {
        PutOn(60);
        Assert.Equal(1.5f, Speed);
        _game.LetPass(TimeSpan.FromSeconds(58));
        Assert.True(Equipment.Wears(Jetpack));
        _game.LetPass(TimeSpan.FromSeconds(3));
        Assert.Equal((false, 1), (Equipment.Wears(Jetpack), Speed));
        // Putting it on without a new grant must not bring back an item whose time is up.
        _game.Do(() => Equipment.SetItemEquipped(Jetpack));
        Assert.False(Equipment.Wears(Jetpack));
    }

    /// <summary>Seconds of two grants and of the result. 0 is forever.</summary>
    [Theory]
    [InlineData(60, 30, 60)]
    [InlineData(60, 120, 120)]
    [InlineData(60, 0, 0)]
    [InlineData(0, 60, 0)]
    public void If_equipment_is_granted_twice_the_longer_time_counts(int first, int second, int seconds)
    {
        PutOn(first);
        PutOn(second);
        // Looks 3 seconds before the expected end and 2 seconds after it. For 60 and 30 that is 57
        // and 62, so the times are neither added to 90 nor cut to 30. For 0, forty days stand for
        // forever.
        if (seconds == 0) _game.LetPass(TimeSpan.FromDays(40));
        else _game.LetPass(TimeSpan.FromSeconds(seconds - 3));
        Assert.True(Equipment.Wears(Jetpack));
        _game.LetPass(TimeSpan.FromSeconds(5));
        Assert.Equal(seconds == 0, Equipment.Wears(Jetpack));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(7200, true)]
    [InlineData(600, false)]
    public void Time_runs_on_while_the_game_is_closed(int seconds, bool isLeft)
    {
        PutOn(seconds);
        _game.Tick();
        // One hour is 3600 seconds: 7200 outlast it, 600 don't, and 0 never ends.
        _game.Restart(TimeSpan.FromHours(1));
        _game.Tick(3);
        Assert.Equal((isLeft, isLeft ? 1.5f : 1), (Equipment.Wears(Jetpack), Speed));
    }

    /// <summary>The effect must not repeat when the player respawns.</summary>
    [Fact]
    public void Equipment_that_is_still_worn_is_put_on_visibly_once_after_a_start()
    {
        using var game = PlayedGame.FromTitle();
        game.Do(() => game.Get<PlayerEquipmentManager>().GrantAvailableEquipment(Jetpack, 0));
        game.Do(() => game.Get<PlayerEquipmentManager>().SetItemEquipped(Jetpack));
        game.Restart();
        // Listening starts after the restart, so the effect of first putting the jetpack on isn't
        // counted.
        var effects = game.Listen<PlayerVFXSignal>();
        game.PlayUntil(() => game.IsInWorld);
        game.Play(1);
        Assert.Single(effects);

        game.Fire(new ChangePlayerHealthSignal { HealthValue = -1000 });
        game.Play(1);
        game.Fire(new PlayerRespawnSignal());
        game.Play(1);
        // Makes sure that the player did come back, as otherwise a missing second effect would
        // prove nothing.
        Assert.True(game.Get<World>().Singleton<PlayerCharacterComponentData>().Exists);
        Assert.Single(effects);
    }

    private void PutOn(int seconds) => _game.Do(() =>
    {
        Equipment.GrantAvailableEquipment(Jetpack, seconds);
        Equipment.SetItemEquipped(Jetpack);
    });
}
