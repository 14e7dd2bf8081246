/*
 * Follows a player from the title screen through death and each way back, also across a restart
 * and with a damaged save. Die loads quarks, kills the pilot and waits for the question; Press
 * answers it and gives the game a second to react. The tests then compare whether the question is
 * open, the pilot is there and the input is blocked, which must change together.
 */
using System.Text.RegularExpressions;
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class RespawnTest : IDisposable
{
    /// <summary>
    /// Quarks carried at the moment of death, and so what a way back can save or lose.
    /// </summary>
    private const int Load = 7;

    private readonly PlayedGame _game = PlayedGame.FromTitle();

    private GameInputModel Input => _game.Get<GameInputModel>();

    private bool IsAsked => _game.FindWindow(WindowTypeEnum.PlayerRespawnWindow).IsOpen;

    private bool IsThere => _game.Get<World>().Singleton<PlayerCharacterComponentData>().Exists;

    private bool IsHudFree => _game.Scene(SceneTypeEnum.UI).Find<Button>("UpgradesButton").IsInteractable;

    /// <summary>
    /// Counts quarks both in the wallet and still carried, so it doesn't matter whether the pilot
    /// has already delivered them.
    /// </summary>
    private double Quarks => _game.Owned(Quark) + _game.Get<PlayerStorageManager>().ParticlesInPlayerStorageCount;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The plain return loses the 7 quarks, the one with a transmission keeps them and all 5
    /// tachyons, and the premium one keeps them for one tachyon.
    /// </summary>
    [Theory]
    [InlineData("RespawnPlayerButton", 0, 5)]
    [InlineData("RespawnPlayerButtonAds", Load, 5)]
    [InlineData("PremiumTachyonButton", Load, 4)]
    public void Each_way_back_costs_what_it_says_and_pays_no_more_than_was_gathered(string button, int kept, int tachyons)
    {
        _game.Pay(Tachyon, 5);
        Die();
        Assert.Equal((true, false, true), (IsAsked, IsThere, Input.IsBlocked));

        Press(button);
        if (button == "RespawnPlayerButtonAds") _game.HearOut();
        _game.Play(1);
        Assert.Equal((false, true, false), (IsAsked, IsThere, Input.IsBlocked));
        Assert.True(_game.Get<PlayerHealthManager>().IsFullHealth);

        // Time for a late or second payment to arrive, which would lift the quarks above the 7
        // gathered.
        _game.Play(5);
        Assert.Equal((kept, tachyons), (Quarks, _game.Owned(Tachyon)));
    }

    [Fact]
    public void A_player_without_a_tachyon_cannot_buy_the_respawn()
    {
        Die();
        Press("PremiumTachyonButton");
        Assert.True(IsAsked);
    }

    [Fact]
    public void A_player_who_closed_the_game_while_dead_is_asked_again_and_comes_back()
    {
        Die();
        _game.Restart();
        _game.PlayUntil(() => _game.IsInWorld);
        Assert.Equal((true, false, true, false), (IsAsked, IsThere, Input.IsBlocked, IsHudFree));

        Press("RespawnPlayerButton");
        Assert.Equal((false, true, false, true, 0), (IsAsked, IsThere, Input.IsBlocked, IsHudFree, Quarks));
    }

    /// <summary>
    /// Each case makes the save contradict itself: a dead player with full health, or a living one
    /// with none.
    /// </summary>
    [Theory]
    [InlineData("_isPlayerAlive", "false")]
    [InlineData("_currentPlayerHealth", "0")]
    public void A_damaged_save_never_keeps_the_player_from_playing_on(string field, string value)
    {
        Die();
        Press("RespawnPlayerButton");
        var save = Path.Combine(_game.Host.Folders.Saves, _game.Get<SaveManager>().GetFileName(SaveFileEnum.Player));
        _game.Restart(meanwhile: () =>
        {
            // The checksum would no longer match the edited text, so it is cut out.
            var text = Regex.Replace(File.ReadAllText(save), "\"checksum\":\\s*\"[^\"]*\",?", "");
            // The lookbehind matches the field's name without consuming it, so only the value is
            // replaced.
            File.WriteAllText(save, Regex.Replace(text, $"(?<={field}\":\\s*)\\w+", value));
        });
        _game.PlayUntil(() => _game.IsInWorld);
        // The game may ask again or simply let the player fly; both are fine as long as they can
        // play on.
        if (IsAsked) Press("RespawnPlayerButton");
        Assert.Equal((false, true, false), (IsAsked, IsThere, Input.IsBlocked));
    }

    private void Die()
    {
        _game.PlayUntil(() => IsThere);
        // Loaded before the blow, since the ways back differ in what becomes of the load.
        _game.Carry(Quark, Load);
        _game.Fire(new ChangePlayerHealthSignal { HealthValue = -1000 });
        _game.PlayUntil(() => IsAsked);
        _game.Tick(2); // Then the window is in place.
    }

    private void Press(string button)
    {
        _game.Press(_game.FindWindow(WindowTypeEnum.PlayerRespawnWindow).Object.Find<Button>(button));
        _game.Play(1);
    }
}
