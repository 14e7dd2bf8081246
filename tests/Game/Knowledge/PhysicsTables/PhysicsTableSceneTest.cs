/*
 * Plays the scene of the physics tables through its windows, buttons and pointer: reveals of new
 * finds, claims, dragging, and the way back to the world. A test usually puts finds into the
 * wallet first, then calls Enter, which goes through the picker window and waits until the scene
 * is shown. Finds must come before entering, because the reveals start on arrival. After that,
 * time is advanced explicitly with Play, Tick or PlayUntil, since windows and the camera need
 * ticks to react.
 */
namespace Quenvell.Tests;

public sealed class PhysicsTableSceneTest : IDisposable
{
    private const WindowTypeEnum ElementWindow = WindowTypeEnum.MendeleevElementDetailsWindow;

    /// <summary>
    /// A cell is one unit wide and high, columns run towards larger X and rows towards smaller Y.
    /// Carbon, 13 columns and one row from the first element, therefore lies at (250.5, 489.5).
    /// </summary>
    private static readonly Vector2 FirstElement = new(237.5f, 490.5f);
    private static readonly Vector2 Carbon = FirstElement + new Vector2(13, -1);
    private static readonly Vector2 Iron = FirstElement + new Vector2(7, -3);
    private static readonly Vector2 MiddleOfScreen = new(800, 450);

    private readonly PlayedGame _game = PlayedGame.FromTitle();

    private SceneObject Scene => _game.Scene(SceneTypeEnum.PhysicsTable);

    private PhysicsTableCameraPresenter Camera => Scene.GetInChildren<PhysicsTableCameraPresenter>()!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void New_finds_are_revealed_one_after_another_and_pay_once_in_any_order()
    {
        Find(ResourceTypeEnum.Helium, ResourceTypeEnum.Carbon, ResourceTypeEnum.Iron);
        Enter("ButtonMendeleev");
        // During a reveal, the player can neither leave by the button nor steer; both must be
        // possible again later.
        Assert.False(Scene.Find<Button>("ReturnButton").Interactable);
        Assert.True(_game.Get<GameInputModel>().IsBlocked);
        _game.PlayUntil(() => IsOpen(ElementWindow));
        Assert.Equal("Helium", Text("FullName"));
        Assert.True(Scene.Find<Button>("ReturnButton").Interactable);

        // The first find is put away, and another one is claimed before its turn.
        _game.Type(Key.Escape);
        Assert.False(IsOpen(ElementWindow));
        _game.PlayUntil(() => IsOpen(ElementWindow));
        Assert.Equal("Carbon", Text("FullName"));
        // Asking for iron while carbon is shown replaces the content of the open window, which
        // takes some ticks.
        _game.Fire(new OpenElementInfoSignal { Place = Iron });
        _game.Tick(20);
        Assert.Equal("Iron", Text("FullName"));
        Press("ButtonClaim");
        Assert.Equal(1 + RewardOf(ResourceTypeEnum.Iron), _game.Owned(ResourceTypeEnum.Iron));
        _game.Play(5);
        // Helium and carbon are still unclaimed, yet nothing opens again: each find is revealed
        // once, and iron has lost its turn by being claimed.
        Assert.Equal((false, false), (IsOpen(ElementWindow), _game.Get<GameInputModel>().IsBlocked));
        // Claiming everything is a button of the details window, so one has to be open.
        _game.Fire(new OpenElementInfoSignal { Place = Carbon });

        _game.Pay(ResourceTypeEnum.Tachyon, 2);
        _game.Tick(20);
        Press("ButtonClaimAll");
        _game.Play(5);
        Assert.False(IsOpen(ElementWindow));
        // Iron was claimed before the others, so the same sum for it shows that claiming
        // everything did not pay it again.
        foreach (var element in (ResourceTypeEnum[])[ResourceTypeEnum.Helium, ResourceTypeEnum.Carbon, ResourceTypeEnum.Iron])
            Assert.Equal(1 + RewardOf(element), _game.Owned(element));
        // One of the two tachyons is the price for claiming everything, however many rewards it
        // brings.
        Assert.Equal(1, _game.Owned(ResourceTypeEnum.Tachyon));
        Assert.False(_game.Get<PhysicsTableManager>().HasClaims(PhysicsTableTypeEnum.MendeleevTable));
    }

    [Theory]
    [InlineData("ButtonIsotope", ResourceTypeEnum.Carbon12, WindowTypeEnum.IsotopeElementDetailsWindow)]
    [InlineData("ButtonBoson", ResourceTypeEnum.Electron, WindowTypeEnum.BosonElementDetailsWindow)]
    public void The_reward_for_an_isotope_or_particle_is_more_of_it(string table, ResourceTypeEnum resource, WindowTypeEnum window)
    {
        Find(resource);
        Enter(table);
        _game.PlayUntil(() => IsOpen(window));
        _game.Tick(20);
        Assert.False(Window(window).Find<Button>("ButtonClaimAll").Interactable); // Without a tachyon.
        var before = _game.Owned(resource);
        // The reward is read from the label, so the test also proves that the player gets what the
        // window promises.
        var reward = int.Parse(Window(window).Find<Label>("RewardValue").Text, System.Globalization.CultureInfo.InvariantCulture);
        _game.Press(Window(window).Find<Button>("ButtonClaim"));
        Assert.Equal(before + reward, _game.Owned(resource));
        Assert.False(IsOpen(window));
    }

    [Fact]
    public void Claimed_with_others_an_isotope_pays_its_element()
    {
        Find(ResourceTypeEnum.Carbon12, ResourceTypeEnum.Hydrogen2);
        _game.Pay(ResourceTypeEnum.Tachyon, 2);
        Enter("ButtonIsotope");
        _game.PlayUntil(() => IsOpen(WindowTypeEnum.IsotopeElementDetailsWindow));
        _game.Tick(20);
        _game.Press(Window(WindowTypeEnum.IsotopeElementDetailsWindow).Find<Button>("ButtonClaimAll"));
        // Here the rewards go to carbon and hydrogen, unlike a single claim, which pays the
        // isotope itself. One tachyon is spent for both.
        Assert.Equal((400, 400, 1), (_game.Owned(ResourceTypeEnum.Carbon), _game.Owned(ResourceTypeEnum.Hydrogen), _game.Owned(ResourceTypeEnum.Tachyon)));
        Assert.Equal(2, _game.Get<PhysicsTableManager>().ClaimedIsotopes.Count);
    }

    [Fact]
    public void The_pointer_drags_the_table_up_to_its_edge_and_a_short_press_asks_what_lies_there()
    {
        Find(ResourceTypeEnum.Carbon);
        // Claimed in advance, so that no reveal blocks the pointer or moves the camera during the
        // test.
        _game.Fire(new ClaimResourceRewardsSignal { ResourceType = ResourceTypeEnum.Carbon });
        Enter("ButtonMendeleev");
        _game.Play(3);
        Assert.Equal(Carbon, Camera.CameraPosition); // The latest find, since nothing is new.

        // The camera is centred on carbon, so the middle of the screen points at it. Half a second
        // is too long for a short press and must open nothing, while 0.1 seconds below is short
        // enough.
        Point(InputEventKind.PointerDown, MiddleOfScreen);
        _game.Play(0.5);
        Point(InputEventKind.PointerUp, MiddleOfScreen);
        _game.Play(1);
        Assert.False(IsOpen(ElementWindow));

        Point(InputEventKind.PointerDown, MiddleOfScreen);
        _game.Play(0.1);
        Point(InputEventKind.PointerUp, MiddleOfScreen);
        _game.PlayUntil(() => IsOpen(ElementWindow), 30);
        // Carbon has already been claimed, so its details open without the part for claiming.
        Assert.False(Window(ElementWindow).Find("ClaimExtension")!.Active);

        _game.Fire(new CloseAllWindowsSignal());

        Point(InputEventKind.PointerDown, MiddleOfScreen);
        // Moves 600 pixels to the right in 30 steps, a tick for each, which pulls the table along
        // and takes the camera towards smaller X.
        for (var i = 1; i <= 30; i++) Point(InputEventKind.PointerMove, MiddleOfScreen + new Vector2(20 * i, 0));

        // The table must not stick to the pointer after a reveal has begun.
        var hold = _game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Input);
        // The button is released while input is held back. If the drag outlived that, the next
        // pointer move would shift the camera.
        Point(InputEventKind.PointerUp, new Vector2(1400, 450));
        hold.End();
        _game.Play(1);
        var place = Camera.CameraPosition;
        // The camera must have moved by at least two cells, but not past the first column.
        Assert.InRange(place.X, FirstElement.X, Carbon.X - 2);
        Point(InputEventKind.PointerMove, new Vector2(200, 450));
        _game.Play(1);
        Assert.Equal(place, Camera.CameraPosition);
        // Far more than the table's size, so the camera has to stop in the corner, which is where
        // the first element lies.
        _game.Fire(new PhysicsTableSwipeSignal { Delta = new Vector2(9000, -9000) });
        _game.Play(1);
        Assert.Equal(FirstElement, Camera.CameraPosition);
        Assert.False(IsOpen(ElementWindow));
    }

    [Theory]
    [InlineData("ButtonMendeleev", 237.5f, 489.5f, ElementWindow)]
    [InlineData("ButtonIsotope", 240, 481, WindowTypeEnum.IsotopeElementDetailsWindow)]
    [InlineData("ButtonBoson", 248, 489, WindowTypeEnum.BosonElementDetailsWindow)]
    public void What_was_not_found_opens_nothing_and_the_way_back_leads_to_the_game(string table, float x, float y, WindowTypeEnum window)
    {
        Enter(table);
        _game.Play(4);
        // These places lie on the tables, but nothing was found in this game. The second
        // coordinate of the first case is one row below the first element.
        _game.Fire(new OpenElementInfoSignal { Place = new Vector2(x, y) });
        _game.Tick(20);
        Assert.False(IsOpen(window));

        _game.Press(Scene.Find<Button>("ReturnButton"));
        _game.PlayUntil(() => !_game.IsLoaded(SceneTypeEnum.PhysicsTable) && _game.IsInWorld);
        Assert.False(IsOpen(WindowTypeEnum.PhysicsTablePickerWindow));
    }

    [Fact]
    public void All_isotopes_pass_by_without_allocating_anything()
    {
        Enter("ButtonIsotope");
        _game.Play(3);
        var carbon = new Vector2(246, 486);
        // The bus and the swipe are prepared outside the measured action, so that looking them up
        // is not counted.
        var signals = _game.Get<SignalBus>();
        Assert.True(Vector2.Distance(carbon, Camera.CameraPosition) < 0.01f);
        var swipe = new PhysicsTableSwipeSignal { Delta = new Vector2(-40, -30) };
        Assert.Equal(0, Measure.Allocations(201, () =>
        {
            signals.Fire(swipe);
            _game.Tick();
        }));
        // Proves that the table really moved; a swipe without effect would pass the check for
        // allocations too easily.
        Assert.True(Vector2.Distance(carbon, Camera.CameraPosition) > 40);
    }

    /// <summary>The table may also be left during a reveal.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2.5)]
    [InlineData(8)]
    public void The_game_is_as_before_whenever_the_table_is_left(double seconds)
    {
        // One unclaimed find is enough to start a reveal, which the different delays then
        // interrupt at different points or let finish.
        Find(ResourceTypeEnum.Helium);
        Enter("ButtonMendeleev");
        _game.Play(seconds);
        _game.Fire(new PhysicsTableSceneSignal { State = false });
        _game.PlayUntil(() => !_game.IsLoaded(SceneTypeEnum.PhysicsTable) && _game.IsInWorld);
        _game.Play(1);

        Assert.True(_game.IsPlayable());
        Assert.False(IsOpen(ElementWindow));
        Assert.False(_game.Get<GameInputModel>().IsBlocked);
        Assert.Same(_game.Get<PlayerActions>().GameMap, _game.Get<InputMaps>().Enabled);
        // Joined into one text, so that a failure shows the warnings themselves and not just their
        // number.
        Assert.Equal("", string.Join("\n", _game.Log.Warnings));
    }

    /// <summary>
    /// Pays one of each, which is why the tests expect 1 plus the reward after a claim.
    /// </summary>
    private void Find(params ReadOnlySpan<ResourceTypeEnum> resources) => _game.PayEach(1, resources);

    private void Enter(string table)
    {
        _game.Fire(WindowSignal.Open(WindowTypeEnum.PhysicsTablePickerWindow));
        _game.Tick(20);
        _game.Press(Window(WindowTypeEnum.PhysicsTablePickerWindow).Find<Button>(table));
        _game.PlayUntil(() => _game.IsShown(SceneTypeEnum.PhysicsTable));
    }

    private void Press(string button) => _game.Press(Window(ElementWindow).Find<Button>(button));

    /// <summary>
    /// Ticks after each event, so that a series of moves arrives over several ticks and not as a
    /// single jump.
    /// </summary>
    private void Point(InputEventKind kind, Vector2 place)
    {
        _game.Host.Give(new InputEvent(kind, Key.MouseLeft, place));
        _game.Tick();
    }

    private string Text(string label) => Window(ElementWindow).Find<Label>(label).Text;

    private Widget Window(WindowTypeEnum window) => (Widget)_game.FindWindow(window).Object;

    private bool IsOpen(WindowTypeEnum window) => _game.FindWindow(window).IsOpen;

    /// <summary>
    /// Taken from the game's own resource details, so the tests keep working when rewards are
    /// balanced anew.
    /// </summary>
    private double RewardOf(ResourceTypeEnum element) => _game.Get<ResourcesMediator>().GetResourceDetails(element)!.ResourceTableRewardValue;
}
