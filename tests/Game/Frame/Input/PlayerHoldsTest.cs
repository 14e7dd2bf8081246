using static Quenvell.Game.PlayerHoldEnum;

namespace Quenvell.Tests;

/// <summary>No owner may release what another one still holds.</summary>
public sealed class PlayerHoldsTest : IDisposable
{
    private static readonly PlayerHoldEnum[] Things = [.. Enum.GetValues<PlayerHoldEnum>().Where(static what => what != None)];

    private readonly PlayerInWorld _player = new(new TestBindings(static bind => bind.Given(new TutorialsSO
    {
        Tutorials = new()
        {
            [TutorialTypeEnum.TestTutorial] = new()
            {
                HideRightMenu = false,
                TutorialSteps = [new() { IsWaitingForAction = true, TutorialStepCustomActionType = TutorialStepCustomActionTypeEnum.BlockInput }],
            },
        },
    })));

    public PlayerHoldsTest()
    {
        Game.Do(() => Game.Get<TutorialManager>().RemoveElementFromSave(TutorialTypeEnum.TestTutorial));
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(5);
    }

    private PlayedGame Game => _player.Game;

    private PlayerHolds Holds => Game.Get<PlayerHolds>();

    private Widget Hud => (Widget)Game.Scene(SceneTypeEnum.UI).GetInChildren<InGameUIController>()!.Object;

    private PlayerHoldEnum Held => Things.Where(what => Holds.IsHeld(what)).Aggregate(None, static (held, what) => held | what);

    /// <summary>All that can hold the player in the game, with its beginning and end.</summary>
    private Dictionary<string, (Action Begin, Action End)> Owners => new()
    {
        ["talk"] = (() => Talk(ModifyConversationStateEnum.PushMonologue), () => Talk(ModifyConversationStateEnum.EndConversation)),
        ["death"] = (() => Game.Fire(new ChangePlayerHealthSignal { HealthValue = -100000 }), Return),
        ["camera move"] = (() => MoveCamera(CameraAnimatorTypeEnum.PlayableAreaBoundaryZoomOut), () => MoveCamera(CameraAnimatorTypeEnum.None)),
        ["lesson"] = (() => Game.Fire(new TutorialSignal(TutorialTypeEnum.TestTutorial)), () => Game.Fire(new StopTutorialSignal())),
        ["placement"] = (() => Show(WindowTypeEnum.StructurePlacementWindow, true), () => Show(WindowTypeEnum.StructurePlacementWindow, false)),
        ["charts"] = (() => Game.Fire(new PhysicsTableSceneSignal { State = true }), LeaveCharts),
    };

    public void Dispose() => _player.Dispose();

    [Fact]
    public void Of_two_owners_that_hold_the_player_each_releases_only_its_own_whichever_ends_first()
    {
        foreach (var (first, one) in Owners)
        {
            var alone = Between(one.Begin, one.End);
            Assert.True(alone != None, $"A {first} holds something.");
            foreach (var (second, other) in Owners.Where(owner => owner.Key != first))
            {
                other.Begin();
                one.Begin();
                Game.Tick(40);
                other.End();
                Game.Tick(2);
                AssertHeld(
                    Waits(first, second) || (GivesWay(first, second) && second != "death") ? None : alone, $"a {first} that is left by a {second}");
                one.End();
                Game.Tick(2);
                AssertHeld(None, $"a {first} after a {second}");

                one.Begin();
                other.Begin();
                Game.Tick(40);
                other.End();
                Game.Tick(2);
                AssertHeld(GivesWay(first, second) && !Waits(second, first) ? None : alone, $"a {first} that was there before a {second}");
                one.End();
                Game.Tick(2);
                AssertHeld(None, $"a {first} around a {second}");
            }
        }
    }

    [Fact]
    public void A_new_interface_obeys_existing_holds()
    {
        Game.Do(() => Game.Get<SceneSwitcher>().Unload(SceneTypeEnum.UI));
        Game.Tick(2);
        var hold = Holds.Take("somebody", Buttons | LeftMenu | Billboards | Joystick);
        Game.Load(SceneTypeEnum.UI);
        Game.Tick(5);
        AssertHeld(Buttons | LeftMenu | Billboards | Joystick, "a new interface");
        Assert.Equal(("somebody", ""), (Holds.WhoHolds(Buttons | Damage), Holds.WhoHolds(Damage)));
        Game.Do(hold.End);
        Game.Play(0.4);
        AssertHeld(None, "a new interface");
    }

    /// <summary>Death ends placements and lessons, and some scenes close all windows at their end.</summary>
    private static bool GivesWay(string first, string second) => (first, second) is ("placement", "death" or "lesson" or "charts") or ("lesson", "death");

    /// <summary>The lesson waits until the player has placed the structure.</summary>
    private static bool Waits(string first, string second) => (first, second) is ("lesson", "placement" or "death");

    private PlayerHoldEnum Between(Action begin, Action end)
    {
        begin();
        Game.Tick(40);
        var held = Held;
        end();
        Game.Tick(2);
        return held;
    }

    /// <summary>Checks the holds and what the player sees.</summary>
    private void AssertHeld(PlayerHoldEnum expected, string when)
    {
        Assert.True(Held == expected, $"{when}: {expected} expected, but {Holds}");
        Assert.Equal(
            (expected.HasFlag(Input), expected.HasFlag(Buttons), expected.HasFlag(Billboards), expected.HasFlag(Pointer),
                expected.HasFlag(PlayerHoldEnum.Storage)),
            (Game.Get<GameInputModel>().IsBlocked, !Hud.Interactable,
                !Game.Scene(SceneTypeEnum.UI).GetInChildren<BillboardDiegeticContainerController>()!.Object.Active,
                !Game.Get<CanvasPointer>().Enabled, Game.Get<PlayerStorageManager>().BlockResourceGameInteractions));
        if (expected.HasFlag(LeftMenu)) Assert.False(Hud.Find("Left")!.Active);
    }

    private void Talk(ModifyConversationStateEnum state) => Game.Fire(new UICharacterConversationSignal
    {
        BlockInput = true, ModifyConversationState = state, ConversationMessagesToEnqueue = ["Look at this!"],
    });

    private void Return()
    {
        Game.Fire(new PlayerRespawnSignal());
        Show(WindowTypeEnum.PlayerRespawnWindow, false);
    }

    private void LeaveCharts()
    {
        Game.Fire(new PhysicsTableSceneSignal { State = false });
        Game.PlayUntil(() => !Holds.WhoHolds(Storage).Contains(nameof(PhysicsTableScene), StringComparison.Ordinal));
    }

    private void MoveCamera(CameraAnimatorTypeEnum animation) =>
        Game.Fire(new CameraAnimationSignal { CameraAnimatorType = animation, LockInGameUI = true, LockPlayerMovement = true });

    private void Show(WindowTypeEnum window, bool isOpen) => Game.Fire(new WindowSignal(window) { State = isOpen });
}
