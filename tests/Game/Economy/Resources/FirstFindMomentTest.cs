/*
 * Checks the banner that celebrates the first find of a resource. Each test pays resources into
 * the wallet, lets the game play on and then reads the banner from the interface scene. The cases
 * cover finds that come together, a find made behind an open window, and a find at a star whose
 * core still waits.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class FirstFindMomentTest
{
    [Fact]
    public void The_first_of_what_the_hud_does_not_name_is_celebrated_once()
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        var banner = shown.Game.Scene(SceneTypeEnum.UI).Find("FirstFind")!;
        Assert.False(IsCelebrated(Nucleon));
        Assert.True(IsCelebrated(Hydrogen, Helium));
        Assert.Equal("Hydrogen and helium", banner.Find<Label>("Title").Text);
        Assert.False(IsCelebrated(Hydrogen));
        Assert.True(IsCelebrated(Carbon, Nitrogen, Oxygen));
        Assert.Equal("Carbon, nitrogen and oxygen", banner.Find<Label>("Title").Text);

        bool IsCelebrated(params ResourceTypeEnum[] gains)
        {
            // The banner of an earlier call has to be gone before the next gains arrive, or it
            // would be taken for a new one.
            game.Play(4);
            // All gains are paid before the game plays on, so they share one title.
            foreach (var gain in gains) game.Pay(gain, 1);
            game.Play(2);
            return banner.Active;
        }
    }

    [Fact]
    public void The_first_isotope_of_a_machine_is_still_news_after_a_window()
    {
        using var shown = new ShownInterface();
        var banner = shown.Game.Scene(SceneTypeEnum.UI).Find("FirstFind")!;
        shown.Open(WindowTypeEnum.UpgradesWindow);
        // The isotope is made while a window is open. The banner must stay hidden until the window
        // closes, and the find must not be lost meanwhile.
        Make();
        shown.Game.Play(6);
        Assert.False(banner.Active);
        shown.Signal(new CloseAllWindowsSignal());
        shown.Game.Play(2);
        Assert.Equal((true, "NEW ISOTOPE", "Carbon-12"), (banner.Active, banner.Find<Label>("Caption").Text, banner.Find<Label>("Title").Text));
        // This leaves time for the first banner to end, so that an active banner afterwards could
        // only come from the second isotope.
        shown.Game.Play(8);
        Make();
        shown.Game.Play(3);
        Assert.False(banner.Active);

        void Make()
        {
            shown.Game.Pay(Carbon12, 1);
            shown.Signal(new MachineFinishedSignal(
                StructureTypeEnum.HadronColliderStructure, new BlueprintSO { Products = new() { [Carbon12] = 1 } },
                new Dictionary<ResourceTypeEnum, int> { [Carbon12] = 1 }));
        }
    }

    [Fact]
    public void Finds_at_the_first_star_are_celebrated_while_its_core_waits()
    {
        using var player = new PlayerInSpace();
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        player.BuildStar();
        var star = game.Get<StarMediator>().GetDataFromSave("star")!;
        // The state and the particles are written into the saved star before the player enters it,
        // so that the visit starts with a waiting core.
        star.CurrentStarState = StarStateEnum.StarCore;
        star.PersistentParticlesToCollect = new() { [ParticleTypeEnum.Carbon] = 20 };
        player.Enter("star");
        game.Pay(Tachyon, 10);
        game.Play(4);
        // The sale needs the ten tachyons paid above. The banner names carbon, the kind of
        // particle that lay at the star.
        game.Do(() => Assert.True(game.Get<StardustSale>().TrySell()));
        game.Play(2);
        var banner = game.Scene(SceneTypeEnum.UI).Find("FirstFind")!;
        Assert.Equal((true, "Carbon"), (banner.Active, banner.Find<Label>("Title").Text));
    }
}
