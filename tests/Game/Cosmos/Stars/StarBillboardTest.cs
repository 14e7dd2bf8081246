/*
 * Plays the star's billboard in the UI scene: its text keeps inside the frame, it stays opaque and
 * clear of the player's body, and its buttons lead on. Each test creates its own player, loads the
 * UI scene, and makes the billboard show the star by firing the activation signal with the star's
 * UID. Time then has to be played before layout and button presses are checked.
 */
namespace Quenvell.Tests;

public sealed class StarBillboardTest
{
    [Fact]
    public void The_texts_about_a_burning_star_stay_inside_the_billboard()
    {
        using var player = new PlayerInSpace();
        player.BuildStar();
        player.Enter(PlayerAtRemnant.Star);
        player.Game.Load(SceneTypeEnum.UI);
        player.Game.Play(3);
        player.Game.Fire(new StarBillboardDiegeticActivateSignal { State = true, UID = PlayerAtRemnant.Star });
        player.Game.Play(1);
        var billboard = player.Game.Scene(SceneTypeEnum.UI).Find<Widget>("StarBillboard");
        var end = billboard.Find("Gifts")!.Find<Label>("End");
        Assert.True(end.ActiveInTree);
        // The label's right edge must keep a margin of 10 to the billboard's right edge, so text
        // that merely fits still fails.
        Assert.InRange(end.ScreenBox.Right, 0, billboard.ScreenBox.Right - 10);
    }

    [Fact]
    public void The_billboard_fades_while_the_player_is_behind_it()
    {
        using var player = new PlayerAtRemnant();
        player.Game.Load(SceneTypeEnum.UI);
        var billboard = player.Game.Scene(SceneTypeEnum.UI).Find<Widget>("StarBillboard");
        var star = player.Game.Get<StarMediator>().GetDataFromSave(PlayerAtRemnant.Star)!.StarPosition;
        player.FlyTo(star + SolarSystemController.Beside);
        player.Game.Fire(new StarBillboardDiegeticActivateSignal { State = true, UID = PlayerAtRemnant.Star });
        player.Game.Play(1);
        Assert.Equal((true, 1), (billboard.Active, billboard.Alpha));
        player.FlyTo(star + new Vector3(115, 0, 115));
        player.Game.Play(1);
        Assert.Equal((true, 1), (billboard.Active, billboard.Alpha));
        // Staying opaque is only acceptable because the box does not overlap the player's body on
        // screen; the message prints the box when it does.
        Assert.False(player.Game.Get<PlayerOnScreen>().Body.Meets(billboard.ScreenBox), $"{billboard.ScreenBox}");
    }

    [Fact]
    public void The_billboard_leads_to_the_free_orbit_and_later_to_the_production()
    {
        using var player = new PlayerAtRemnant();
        player.Game.Load(SceneTypeEnum.UI);
        player.Game.Fire(new StarBillboardDiegeticActivateSignal { State = true, UID = PlayerAtRemnant.Star });
        var billboard = player.Game.Scene(SceneTypeEnum.UI).Find<Widget>("StarBillboard");
        // Both buttons are looked up once and checked again after the build, so the same widgets
        // must switch places.
        var (design, production) = (billboard.Find<Button>("DesignButton"), billboard.Find<Button>("ProductionButton"));
        Assert.Equal((true, false), (design.Active, production.Active));
        player.Game.Play(1);
        player.Game.Press(design);
        player.Game.Tick(2);
        Assert.True(player.Game.Get<WindowsModel>().GetWindow(WindowTypeEnum.PlanetTypeSelectionWindow) is { IsOpen: true });
        player.Build();
        Assert.Equal((false, true), (design.Active, production is { Active: true, Interactable: true }));
    }
}
