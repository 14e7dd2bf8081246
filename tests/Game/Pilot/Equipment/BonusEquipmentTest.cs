namespace Quenvell.Tests;

public sealed class BonusEquipmentTest : IDisposable
{
    private readonly PlayerInWorld _flight = new();

    private PlayedGame Game => _flight.Game;

    private int Floating => _flight.World.Query<BonusEquipmentPickUpItemComponentData>().Count;

    public void Dispose() => _flight.Dispose();

    [Fact]
    public void A_video_earns_the_jetpack_that_floats_in_the_layer_and_the_next_one_comes_later()
    {
        Game.Get<BonusEquipmentItemSpawnerSO>().EquipmentPool = [new BonusEquipmentPoolItem(EquipmentTypeEnum.Jetpack, 299.2)];
        Game.Load(SceneTypeEnum.UI);
        Assert.Equal(0, Floating);
        Game.LetPass(TimeSpan.FromSeconds(901));
        Assert.Equal(1, Floating);
        var billboard = Game.Scene(SceneTypeEnum.UI).Find<Widget>("BonusEquipmentItemBillboard");
        Assert.False(billboard.Active);

        _flight.FlyTo(Game.Get<BonusPlayerEquipmentSpawnerManager>().Item!.Value.Place);
        Assert.Equal((true, "Makes you faster for 5m"), (billboard.Active, billboard.Find<Label>("DurationInfoText").Text));
        Game.Press(billboard.Find<Button>("WatchAdButton"));
        Game.PlayUntil(() => Game.Get<Scenes>().Root.Find("Transmission") is not null);
        Game.HearOut();
        Game.PlayUntil(() => Game.Get<PlayerEquipmentManager>().Wears(EquipmentTypeEnum.Jetpack));
        Game.Play(1);
        Assert.Equal((0, false), (Floating, billboard.Active));
        Game.LetPass(TimeSpan.FromSeconds(901));
        Assert.Equal(1, Floating);
    }

    [Fact]
    public void The_first_jetpack_appears_after_an_upgrade_of_the_storage()
    {
        Game.Pay(ResourceTypeEnum.Quark, 1000);
        Game.Do(() => Game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.StorageCapacity));
        Game.LetPass(TimeSpan.FromSeconds(5));
        Assert.Equal(1, Floating);
        Game.Do(() => Game.Get<UpgradesManager>().Buy(UpgradeTypeEnum.StorageCapacity));
        Game.LetPass(TimeSpan.FromSeconds(5));
        Assert.Equal(1, Floating);
    }

    [Fact]
    public void The_signpost_keeps_away_from_the_jetpack_and_its_name()
    {
        var place = new Vector3(250, 0, 0);
        _flight.FlyTo(place + CameraGround.Right * 40);
        Game.Play(1);
        var room = Game.Get<SignRoom>();
        var name = Box.Around(Game.Get<Stage>().Main!.View.ToScreen(place + BonusEquipmentView.ToLabel), 150, 50);
        Assert.False(room.IsTaken(name, SignRank.Signpost));
        Game.Do(() => Game.Get<ECSManagerSystem>().StartScenario(new Scenario(
            (SystemTypeEnum.BonusEquipmentItemSpawnerSystem, new BonusEquipmentItemSpawnerSystemParameters { WorldPosition = place }))));
        Game.Play(1);
        Assert.True(room.IsTaken(name, SignRank.Signpost));
    }

    [Fact]
    public void The_name_of_the_jetpack_makes_room_for_the_sign_of_a_graviton()
    {
        using var game = PlayedGame.FromTitle();
        var field = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).MinBy(static field => field.Place.Length())!;
        game.Do(() => game.Get<CameraModel>().InvokeSetCameraPosition(field.Place + 50 * CameraGround.Right, 1));
        game.Play(2);
        var sign = Box.Around(game.Get<Stage>().Main!.View.ToScreen(field.Place + new Vector3(0, 16, 0)), 20, 20);
        Assert.False(game.Get<SignRoom>().IsTaken(sign, SignRank.Name));
        game.PutGraviton(field);
        game.Play(1);
        Assert.True(game.Get<SignRoom>().IsTaken(sign, SignRank.Name));
    }

    /// <summary>This includes an item that was due while the player was in space.</summary>
    [Fact]
    public void An_item_that_was_not_taken_waits_in_the_next_layer()
    {
        Game.Show(LayerTypeEnum.Space);
        Game.LetPass(TimeSpan.FromSeconds(901));
        Assert.Equal(0, Floating);
        foreach (var layer in new[] { LayerTypeEnum.Atom, LayerTypeEnum.QGP })
        {
            Game.Show(layer);
            Assert.Equal(1, Floating);
        }
    }
}
