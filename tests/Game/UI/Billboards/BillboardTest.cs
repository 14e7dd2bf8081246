/*
 * Checks when a billboard opens, which object it points at, and how it shares the screen with
 * other billboards and the world. SignBillboard derives its place from UID and kind alone, so a
 * test can read from the Pin's point which object is shown. Most tests send proximity signals
 * through Meet and Leave to a ShownInterface. Those that need a camera and a player use
 * MeetInWorld, which has its own game and opens the sign over object 1.
 */
namespace Quenvell.Tests;

/// <summary>A billboard for test objects whose UID is their X coordinate.</summary>
public sealed class SignBillboard : BillboardDiegetic
{
    /// <summary>
    /// Y carries the kind, so objects with the same UID but different kinds get different points.
    /// The UID "site" stands for an object without a place, and any other UID must be a whole
    /// number, or int.Parse throws.
    /// </summary>
    protected override Vector3? FindPlace(string uid) => uid == "site" ? null : new Vector3(int.Parse(uid), (int)ObjectKind, 0);
}

public sealed class BillboardTest : IDisposable, IBindsInstaller
{
    private readonly ShownInterface _interface;

    /// <summary>
    /// The test hands itself over as the installer, so its Binds adds the sign to the interface.
    /// </summary>
    public BillboardTest() => _interface = new ShownInterface(this);

    private PlayedGame Game => _interface.Game;

    private SceneObject Billboard => Game.Scene(SceneTypeEnum.UI).GetInChildren<SignBillboard>()!.Object;

    void IBindsInstaller.Binds(Bindings bind) => bind.Hud(HudPlaceEnum.Billboards, "Tests/UI/Billboards/Sign.xml");

    public void Dispose() => _interface.Dispose();

    [Fact]
    public void Leaving_one_object_does_not_close_the_billboard_over_the_next()
    {
        Meet("1");
        Meet("2");
        // Object 2 has taken over by now, so the late exit of object 1 must not close the
        // billboard.
        Leave("1");
        Assert.Equal((true, 2), (Billboard.Active, Billboard.Get<Pin>()!.Point!.Value.X));
        Leave("2");
        Assert.False(Billboard.Active);
    }

    [Fact]
    public void A_billboard_for_several_kinds_knows_the_kind_of_its_object()
    {
        Meet("1", GameEntityTypeEnum.Planet);
        Meet("site");
        // Leave always reports a gravity field, so this exit has the UID of the planet but not its
        // kind, and the planet stays shown. The site before it has no place and could not take
        // over either.
        Leave("1");
        Assert.Equal((true, new Vector3(1, (int)GameEntityTypeEnum.Planet, 0)), (Billboard.Active, Billboard.Get<Pin>()!.Point!.Value));
        // The same UID as a gravity field now counts as another object, and the point's Y changes
        // to that kind.
        Meet("1");
        Assert.Equal((int)GameEntityTypeEnum.GravityField, Billboard.Get<Pin>()!.Point!.Value.Y);
    }

    [Fact]
    public void A_billboard_ignores_other_kinds_and_objects_that_are_not_built()
    {
        // Each of the two fails for one reason: the first has a place but the wrong kind, the
        // second the right kind but no place.
        Meet("1", GameEntityTypeEnum.MagneticField);
        Meet("site");
        Assert.False(Billboard.Active);
    }

    [Fact]
    public void A_billboard_that_opens_while_all_are_hidden_is_visible_afterwards()
    {
        Game.Fire(new BillboardDiegeticsContainerActivateSignal { State = false });
        Meet("1");
        // Only the container is hidden, so the billboard opens unseen and appears once the
        // container is back.
        Assert.False(Billboard.ActiveInTree);
        Game.Fire(new BillboardDiegeticsContainerActivateSignal { State = true });
        Assert.True(Billboard.ActiveInTree);

        // Unlike the container's signal, this one closes the billboard itself; it takes a new
        // encounter to open it again.
        Game.Fire(new TutorialBillboardDiegeticsDisableSignal());
        Assert.False(Billboard.Active);
        Meet("1");
        Assert.True(Billboard.Active);
    }

    [Fact]
    public void Only_one_billboard_is_visible_at_a_time_and_labels_stay()
    {
        using var flight = MeetInWorld("Tests/UI/Billboards/Sign.xml", "Tests/UI/Hud/Labels.xml");
        flight.Game.Play(1);
        var interfaceRoot = flight.Game.Scene(SceneTypeEnum.UI);
        // Two signs answer the same object. Sorting the alphas leaves open which of them wins, as
        // long as one is opaque and the other transparent.
        Assert.Equal([0, 1], interfaceRoot.GetAllInChildren<SignBillboard>().Select(static sign => sign.Widget.Alpha).Order());
        Assert.Equal(1, interfaceRoot.Find<Widget>("Labels").Alpha);
    }

    [Fact]
    public void At_the_edge_of_the_screen_it_stands_at_the_other_side_and_is_joined_to_its_object()
    {
        using var flight = MeetInWorld();
        var billboard = flight.Game.Scene(SceneTypeEnum.UI).GetInChildren<SignBillboard>()!.Object;
        var view = flight.Game.Get<Stage>().Main!.View;
        // Steps from the origin to the left until the point is within 100 pixels of the screen's
        // left edge, which works at whatever scale the camera shows the world.
        var place = Vector3.Zero;
        while (view.ToScreen(place).X > 100) place -= CameraGround.Right;
        // Sets the point directly, so the card is tested at the edge without an object or a flight
        // there.
        billboard.Get<Pin>()!.Point = place;
        flight.Game.Play(1);
        var joint = billboard.GetInChildren<BillboardPointer>()!.Object.Find<Widget>("End").ScreenBox;
        Assert.True(Vector2.Distance(view.ToScreen(place), joint.Centre) < 30, $"{joint}");
        // The end of the joint must lie outside the card, or the line to the object would be
        // hidden under it.
        Assert.False(joint.Meets(((Widget)billboard).ScreenBox));
    }

    [Fact]
    public void A_press_where_it_has_just_come_up_is_meant_for_the_world()
    {
        using var flight = MeetInWorld();
        var pointer = flight.Game.Get<CanvasPointer>();
        var billboard = (Widget)flight.Game.Scene(SceneTypeEnum.UI).GetInChildren<SignBillboard>()!.Object;
        // The billboard lets presses through at 0.3 seconds and takes them at 0.6, so the delay
        // has to end between the two.
        flight.Game.Play(0.3);
        Assert.False(pointer.TakesPointer(billboard.ScreenBox.Centre));
        flight.Game.Play(0.3);
        Assert.True(pointer.TakesPointer(billboard.ScreenBox.Centre));
    }

    /// <summary>
    /// Binds the sign and then the others, so naming the sign again gives a second one. The UI
    /// scene is loaded before the signal is fired, because the billboards have to exist to hear it.
    /// </summary>
    private static PlayerInWorld MeetInWorld(params string[] others)
    {
        var flight = new PlayerInWorld(new TestBindings(bind =>
        {
            foreach (var sign in (string[])["Tests/UI/Billboards/Sign.xml", .. others]) bind.Hud(HudPlaceEnum.Billboards, sign);
        }));
        flight.Game.Load(SceneTypeEnum.UI);
        flight.Game.Fire(new GameEntityProximityDetectionSignal
        {
            UID = "1",
            GameEntityType = GameEntityTypeEnum.GravityField,
            DetectionActionType = GameEntityProximityDetectionActionTypeEnum.Enter,
        });
        return flight;
    }

    private void Meet(string uid, GameEntityTypeEnum kind = GameEntityTypeEnum.GravityField) =>
        Detect(uid, kind, GameEntityProximityDetectionActionTypeEnum.Enter);

    private void Leave(string uid) => Detect(uid, GameEntityTypeEnum.GravityField, GameEntityProximityDetectionActionTypeEnum.Exit);

    private void Detect(string uid, GameEntityTypeEnum kind, GameEntityProximityDetectionActionTypeEnum action) =>
        Game.Fire(new GameEntityProximityDetectionSignal { UID = uid, GameEntityType = kind, DetectionActionType = action });
}
