/*
 * Checks where a billboard card is placed beside its field and that it keeps this place while
 * things change around it. The first four tests pass hand-made boxes straight to BesideThing and
 * CardLine, so their results follow from the numbers alone. The others load the UI scene in a
 * FieldsInWorld, fly the player to a field and let the game play until the card has settled. They
 * then compare Pin.Aside or the card's ScreenBox before and after a disturbance, or watch its
 * Alpha while the player steers.
 */
namespace Quenvell.Tests;

public sealed class BillboardBesideFieldTest
{
    [Fact]
    public void A_card_stands_right_of_its_field_unless_it_would_hide_much_there()
    {
        var screen = new Box(0, 0, 1600, 900);
        var size = new Vector2(300, 240);
        // The field spans x from 700 to 900, so with a gap of 20 the card would span 920 to 1220
        // on the right.
        var field = Box.Around(new Vector2(800, 450), 200, 160);
        var next = field.Moved(250, 0);
        Assert.Equal(field.Right + 20, BesideThing.Find([], screen, field, size, 20, now: null).X);
        // The neighbour spans 950 to 1150, wholly within the card's width on the right, so the
        // card goes left and ends at 680.
        Assert.Equal(field.X - 20, BesideThing.Find([(next, BesideThing.Usual)], screen, field, size, 20, now: null).Right);
        // Now the neighbour begins at 1170 and overlaps the card's width by only 50, which is too
        // little to drive it to the other side.
        Assert.Equal(field.Right + 20, BesideThing.Find([(next.Moved(220, 0), BesideThing.Usual)], screen, field, size, 20, now: null).X);
        // This field reaches past the screen, to x 1650 and y -20, so the card has to find a place
        // that is both on the screen and clear of the field.
        var corner = Box.Around(new Vector2(1550, 60), 200, 160);
        var there = BesideThing.Find([], screen, corner, size, 20, now: null);
        Assert.True(screen.Contains(there) && !there.Meets(corner));
    }

    [Fact]
    public void A_card_covers_stars_and_loose_atoms_rather_than_its_own_thing()
    {
        var screen = new Box(0, 100, 1600, 700);
        var core = Box.Around(new Vector2(800, 450), 100, 100);
        // Scatters 60 boxes in steps of 20 in x, with y wrapping within 300 to 599; for i = 9, 333
        // % 300 gives (380, 333). Each bears a sixtieth of the factor, so together they weigh as
        // much as one Atoms area.
        var atoms = Enumerable.Range(0, 60).Select(static i => (Box.Around(new Vector2(200 + 20 * i, 300 + 37 * i % 300), 24, 24), BesideThing.Atoms / 60));
        // No place is free: the left is taken up to x 780 and the right from 850, and the gap of
        // 70 is narrower than the card's 250. The card must therefore choose what to cover, and
        // its own thing must be the last choice.
        List<(Box Area, float Factor)> taken = [(new Box(850, 100, 750, 700), BesideThing.World), (new Box(0, 100, 780, 700), BesideThing.Fixed), .. atoms];
        Assert.False(BesideThing.Find(taken, screen, core, new Vector2(250, 280), 32, now: null).Meets(core));
    }

    [Fact]
    public void In_a_narrow_window_a_card_lies_on_the_edge_of_its_thing_rather_than_under_the_HUD()
    {
        // The thing leaves 124 free on its left and right, too little for a width of 190, and 170
        // on the side of lower y, too little for a height of 180. The 214 on the other side would
        // do for 180 and the gap of 32, but the HUD begins there at y 800. Overlapping the thing
        // is allowed here, so only the HUD is checked.
        var area = new Box(16, 170, 668, 694);
        var thing = new Box(140, 340, 420, 310);
        var hud = new Box(300, 800, 400, 80);
        var card = BesideThing.Find([(hud, BesideThing.Fixed)], area, thing, new Vector2(190, 180), 32, now: null);
        Assert.False(card.Meets(hud), $"{card}");
    }

    [Fact]
    public void The_line_of_a_card_leads_past_the_arrow_and_up_to_a_player_on_the_field()
    {
        var field = Box.Around(new Vector2(600, 450), 300, 240);
        var card = Box.Around(new Vector2(1000, 450), 300, 240);
        // The arrow spans x 770 to 830 and y 400 to 460, in the gap between field and card and
        // across the straight line at y 450.
        var arrow = Box.Around(new Vector2(800, 430), 60, 60);
        // Makes sure that the plain line does cross the arrow; otherwise the detour below would
        // prove nothing.
        Assert.True(CardLine.Between(card, field, 1).Crosses(arrow));
        var line = CardLine.Between(card, field, 1, arrow);
        Assert.True(line is { IsShown: true } && !line.Crosses(arrow) && field.Contains(line.End));
        var player = Box.Around(new Vector2(720, 450), 70, 120);
        // The player's box ends at x 755, 5 beyond the field's edge at 750, so the line has to
        // stop at the player rather than at the field.
        var shorter = CardLine.Between(card, field, 1).UpTo(player);
        Assert.Equal((true, new Vector2(player.Right, 450)), (shorter.IsShown, shorter.End));
    }

    [Fact]
    public void An_open_billboard_stays_where_it_is_whatever_comes_there()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        world.FlyTo(world.Field(HotSpotFieldTypeEnum.Gravity).Place);
        game.Play(1);
        var ui = game.Scene(SceneTypeEnum.UI);
        var billboards = ui.GetAllInChildren<BillboardDiegetic>().Select(static its => its.Widget);
        var billboard = billboards.Single(static its => its is { ActiveInTree: true, Alpha: > 0 });
        var pin = billboard.Get<Pin>()!;
        var menu = ui.Find<Widget>("LeftMenu");
        var scale = Canvas.ScaleFor(game.Get<Stage>().Screen);
        var aside = pin.Aside;
        // ScreenBox is in screen pixels and Offset in canvas units, hence the division by the
        // scale. The result puts the sign on the centre of the open billboard.
        var sign = new Widget { Size = new Vector2(60, 60), Offset = (billboard.ScreenBox.Centre - menu.ScreenBox.Position) / scale };
        menu.Add(sign);
        game.Get<SignRoom>().Add(sign, SignRank.Sight);
        game.Play(1);
        Assert.Equal(aside, pin.Aside);
    }

    [Fact]
    public void A_billboard_comes_back_to_where_the_player_has_read_it()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        var field = world.Field(HotSpotFieldTypeEnum.Gravity).Place;
        var billboard = (Widget)game.Scene(SceneTypeEnum.UI).GetInChildren<SimplifiedBillboardGravityController>()!.Object;
        // On the first visit, the arrow lies where the billboard would be.
        game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = field + 100 * CameraGround.Right });
        var first = Visit();
        // The arrow now points elsewhere, so a place chosen afresh could differ from the first;
        // equal values mean that the earlier place was remembered.
        game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = field + 100 * CameraGround.Ahead });
        Assert.Equal(first, Visit());

        // Reads the place while the card is open, then flies far enough away to close it, so that
        // the next visit really opens it again.
        Vector2 Visit()
        {
            world.FlyTo(field);
            game.Play(2);
            Assert.True(billboard.ActiveInTree);
            var aside = billboard.Get<Pin>()!.Aside;
            world.FlyTo(field + 200 * CameraGround.Ahead);
            game.Play(1);
            Assert.False(billboard.ActiveInTree);
            return aside;
        }
    }

    [Fact]
    public void A_card_waits_until_the_player_has_stopped_steering()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        var billboard = (Widget)game.Scene(SceneTypeEnum.UI).GetInChildren<SimplifiedBillboardGravityController>()!.Object;
        // After this signal the player counts as steering until the joystick is cancelled.
        // Meanwhile the card is active but wholly transparent, so ActiveInTree alone does not tell
        // whether it can be seen.
        game.Fire(new OnStartFollowPlanetSignal());
        world.FlyTo(world.Field(HotSpotFieldTypeEnum.Gravity).Place + 20 * CameraGround.Ahead);
        game.Play(1);
        Assert.True(billboard is { ActiveInTree: true, Alpha: 0 });
        game.Do(game.Get<CameraModel>().InvokeJoystickCanceled);
        game.Play(1);
        Assert.Equal(1, billboard.Alpha);
    }

    [Fact]
    public void On_whichever_side_the_player_flies_out_of_a_field_its_billboard_never_stays_on_them()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        var billboard = (Widget)game.Scene(SceneTypeEnum.UI).GetInChildren<SimplifiedBillboardGravityController>()!.Object;
        // Flies out in eight directions, 45 degrees apart.
        for (var way = 0; way < 8; way++)
        {
            world.FlyTo(field.Place);
            world.Take(field, field.ParticlesRemainToCollect);
            // With the arrow above the pilot, the billboard stands beside them.
            game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = field.Place + 100 * CameraGround.Ahead });
            game.Play(1);
            Assert.True(billboard is { ActiveInTree: true, Alpha: 1 });
            game.Fire(new OnStartFollowPlanetSignal());
            var (sin, cos) = MathF.SinCos(way * MathF.PI / 4);
            // Counts the ticks in a row in which the visible card overlaps the player. One such
            // tick is tolerated, since a clear tick sets the count back to 0; a second in a row
            // makes it 2 and fails.
            for (var (tick, covered) = (0, 0); tick < 60; tick++)
            {
                game.Do(() => game.Get<CameraModel>().InvokeJoystickMovePerformed(new Vector2(sin, cos) * CameraModel.FullStick));
                game.Tick();
                covered = billboard is { ActiveInTree: true, Alpha: > 0 } && billboard.ScreenBox.Meets(game.Get<PlayerOnScreen>().Body) ? covered + 1 : 0;
                Assert.InRange(covered, 0, 1);
            }

            // Lets go of the stick, as the card would otherwise stay transparent when the next
            // round expects it to be visible.
            game.Do(game.Get<CameraModel>().InvokeJoystickCanceled);
        }
    }

    [Fact]
    public void A_card_keeps_its_place_wherever_the_arrow_turns_and_whatever_is_built_on_its_field()
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        var field = world.Field(HotSpotFieldTypeEnum.Gravity);
        var card = (Widget)game.Scene(SceneTypeEnum.UI).GetInChildren<SimplifiedBillboardGravityController>()!.Object;
        world.FlyTo(field);
        game.Play(1);
        var place = card.ScreenBox;
        for (var way = 0; way < 8; way++)
        {
            var (sin, cos) = MathF.SinCos(way * MathF.PI / 4);
            game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = field.Place + new Vector3(100 * cos, 0, 100 * sin) });
            game.Play(1);
            // Without a shown arrow, the checks after this one would say nothing about how card
            // and arrow get along.
            Assert.NotNull(game.Get<PlayerArrowMark>().Place);
            Assert.False(game.Get<OpenBillboards>().IsAnyOver(game.Get<PlayerArrowMark>().Area!.Value));
            Assert.Equal(place, card.ScreenBox);
        }

        game.PutGraviton(field);
        game.Play(0.1);
        // Compares only the lower left corner, so the card may change its size at the top and
        // right when something is built. Two pixels are left for rounding and movement.
        Assert.InRange(Vector2.Distance(new Vector2(place.X, place.Bottom), new Vector2(card.ScreenBox.X, card.ScreenBox.Bottom)), 0, 2);
    }

    /// <summary>
    /// Both numbers are eighths of a turn, as WayOf reads them: side is where the player stands
    /// around the field, way is where the arrow points. The side also picks the field through side
    /// % 3, so sides 4 and 7 share field 1.
    /// </summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(3, 2)]
    [InlineData(4, 2)]
    [InlineData(7, 0)]
    public void A_card_stays_under_the_pointer_when_an_arrow_appears_or_its_field_is_fed(int side, int way)
    {
        using var world = new FieldsInWorld();
        var game = world.Game;
        game.Load(SceneTypeEnum.UI);
        var field = world.Field(HotSpotFieldTypeEnum.Magnetic, side % 3);
        // Stops 3 units outside the field's radius, where the card is expected to be open already.
        world.FlyTo(field.Place + (field.Radius + 3) * WayOf(side));
        game.Play(2);
        var card = (Widget)game.Scene(SceneTypeEnum.UI).GetInChildren<BillboardMagneticController>()!.Object;
        Assert.True(card is { ActiveInTree: true, Alpha: > 0 });
        var foot = Foot();
        game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = field.Place + 300 * WayOf(way) });
        game.Play(1.5);
        Assert.InRange(Vector2.Distance(foot, Foot()), 0, 2);
        game.Pay(ResourceTypeEnum.Quark, 1000);
        game.Press(card.Find<Button>("UnloadButton"));
        game.Play(2);
        Assert.InRange(Vector2.Distance(foot, Foot()), 0, 2);

        // The lower left corner must hold still; the height may change with the card's content.
        Vector2 Foot() => new(card.ScreenBox.X, card.ScreenBox.Bottom);

        // Goes around on the ground plane: 0 is +X, 2 is +Z and 4 is -X.
        static Vector3 WayOf(int eighths) => new(MathF.Cos(eighths * MathF.PI / 4), 0, MathF.Sin(eighths * MathF.PI / 4));
    }
}
