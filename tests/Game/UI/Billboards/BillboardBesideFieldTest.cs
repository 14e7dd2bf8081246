namespace Quenvell.Tests;

public sealed class BillboardBesideFieldTest
{
    [Fact]
    public void A_billboard_slides_off_a_field_that_it_is_not_about_as_far_as_its_pointer_reaches()
    {
        using var world = new FieldsInWorld();
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic);
        world.FlyTo(field.Place + new Vector3(-30, 0, -30));
        var (view, room) = (world.Game.Get<Stage>().Main!.View, world.Game.Get<SignRoom>());
        var middle = view.ToScreen(field.Place);
        var half = view.ToScreen(field.Place + CameraGround.Right * field.Radius).X - middle.X;
        var billboard = Box.Around(middle + new Vector2(half + 60, 0), 200, 40);
        var elsewhere = field.Place + CameraGround.Right * 3 * field.Radius;
        var way = room.FindWay(billboard, SignRank.Billboard, about: elsewhere);
        Assert.Equal(0, way.Y);
        Assert.InRange(way.X, 1, BillboardPointer.Reach);
        Assert.Equal(Vector2.Zero, room.FindWay(billboard, SignRank.Billboard, about: field.Place));
    }

    [Fact]
    public void An_open_billboard_stays_under_the_pointer_until_the_player_flies_on()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        world.FlyTo(world.Field(HotSpotFieldTypeEnum.Gravity).Place);
        game.Play(1);
        var ui = game.Scene(SceneTypeEnum.UI);
        var billboards = ui.GetAllInChildren<BillboardDiegetic>().Select(static its => (Widget)its.Object);
        var billboard = billboards.Single(static its => its is { ActiveInTree: true, Alpha: > 0 });
        var (pin, menu, scale) = (billboard.Get<Pin>()!, ui.Find<Widget>("LeftMenu"), Canvas.ScaleFor(game.Get<Stage>().Screen));
        var aside = pin.Aside;
        var sign = new Widget { Size = new Vector2(60, 60), Offset = (billboard.ScreenBox.Centre - menu.ScreenBox.Position) / scale };
        menu.Add(sign);
        game.Get<SignRoom>().Add(sign, SignRank.Sight);
        game.Play(1);
        Assert.Equal(aside, pin.Aside);
        game.Fire(new OnStartFollowPlanetSignal());
        game.Play(1);
        Assert.NotEqual(aside, pin.Aside);
    }

    [Fact]
    public void On_whichever_side_the_player_flies_out_of_a_field_its_billboard_never_stays_on_him()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        var billboard = (Widget)game.Scene(SceneTypeEnum.UI).GetInChildren<SimplifiedBillboardGravityController>()!.Object;
        for (var way = 0; way < 8; way++)
        {
            world.FlyTo(field.Place);
            world.Take(field, field.ParticlesRemainToCollect);
            // The arrow above him has it stand at his side.
            game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = field.Place + 100 * CameraGround.Ahead });
            game.Play(1);
            Assert.True(billboard is { ActiveInTree: true, Alpha: 1 });
            game.Fire(new OnStartFollowPlanetSignal());
            var (sin, cos) = MathF.SinCos(way * MathF.PI / 4);
            for (var (tick, covered) = (0, 0); tick < 60; tick++)
            {
                game.Do(() => game.Get<CameraModel>().InvokeJoystickMovePerformed(new Vector2(sin, cos) * CameraModel.FullStick));
                game.Tick();
                covered = billboard is { ActiveInTree: true, Alpha: > 0 } && billboard.ScreenBox.Meets(game.Get<PlayerOnScreen>().Body) ? covered + 1 : 0;
                Assert.InRange(covered, 0, 1);
            }

            game.Do(game.Get<CameraModel>().InvokeJoystickCanceled);
        }
    }

    [Fact]
    public void An_open_billboard_uncovers_the_arrow_that_turns_to_it_though_the_pointer_rests_there()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        world.FlyTo(world.Field(HotSpotFieldTypeEnum.Gravity).Place);
        game.Play(1);
        var billboard = game.Scene(SceneTypeEnum.UI).GetAllInChildren<BillboardDiegetic>().Select(static its => (Widget)its.Object)
            .Single(static its => its is { ActiveInTree: true, Alpha: > 0 });
        game.Host.Give(new InputEvent(InputEventKind.PointerMove, Position: billboard.ScreenBox.Centre));
        var field = world.Field(HotSpotFieldTypeEnum.Gravity).Place;
        game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = field + 100 * CameraGround.Ahead });
        game.Play(0.6);
        Assert.True(game.Get<SignRoom>().IsOnArrow(billboard.ScreenBox));
        game.Play(5.5);
        Assert.False(game.Get<SignRoom>().IsOnArrow(billboard.ScreenBox));
    }
}
