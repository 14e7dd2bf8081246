namespace Quenvell.Tests;

/// <summary>Nobody gives back what another one still holds.</summary>
public sealed class PlayerHoldsTest : IDisposable
{
    private readonly PlayerInWorld _player = new();

    public PlayerHoldsTest()
    {
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(5);
    }

    private PlayedGame Game => _player.Game;

    private bool IsBlocked => Game.Get<GameInputModel>().IsBlocked;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void A_dead_player_stays_held_when_a_talk_ends()
    {
        Talk(ModifyConversationStateEnum.PushMonologue);
        Assert.True(IsBlocked);
        Game.Fire(new ChangePlayerHealthSignal { HealthValue = -100000 });
        Talk(ModifyConversationStateEnum.EndConversation);
        Assert.True(Game.Get<PlayerHealthManager>().IsDead && IsBlocked);
        Game.Fire(new PlayerRespawnSignal());
        Assert.False(IsBlocked);
    }

    [Fact]
    public void Who_is_talked_to_stays_held_when_a_camera_move_ends()
    {
        Game.Fire(new CameraAnimationSignal { CameraAnimatorType = CameraAnimatorTypeEnum.PlayableAreaBoundaryZoomOut, LockInGameUI = true, LockPlayerMovement = true });
        Game.Tick(2);
        Assert.Equal("CameraManager holds Camera; CameraManager holds Input, Buttons, Joystick", Game.Get<PlayerHolds>().ToString());
        Talk(ModifyConversationStateEnum.PushMonologue);
        Game.Play(12);
        Assert.Equal((true, "ConversationInput holds Input"), (IsBlocked, Game.Get<PlayerHolds>().ToString()));
    }

    private void Talk(ModifyConversationStateEnum state)
    {
        Game.Fire(new UICharacterConversationSignal { BlockInput = true, ModifyConversationState = state });
        Game.Tick(2);
    }
}
