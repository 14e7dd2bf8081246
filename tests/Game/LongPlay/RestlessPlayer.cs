namespace Quenvell.Tests;

/// <summary>A player who presses, drags and leaves everything at random moments. The same seed does the same.</summary>
internal sealed class RestlessPlayer
{
    private const int MostAnswers = 60;

    private static readonly Key[] Keys = [Key.W, Key.A, Key.S, Key.D, Key.Up, Key.Left, Key.Escape, Key.Enter];
    private static readonly Vector2[] Screens = [new(1600, 900), new(1280, 1024), new(800, 450), new(960, 1040)];
    private static readonly SceneTypeEnum[] ScenesToLeave = [SceneTypeEnum.SchrodingerCapsuleOpening, SceneTypeEnum.PhysicsTable, SceneTypeEnum.GameProgress];
    private static readonly LayerTypeEnum[] Layers = [LayerTypeEnum.QGP, LayerTypeEnum.Atom, LayerTypeEnum.Space];
    private static readonly ResourceTypeEnum[] Resources = Enum.GetValues<ResourceTypeEnum>()[1..];

    private readonly PlayedGame _game;
    private readonly SeededRandom _chance;
    private readonly HashSet<Key> _held = [];
    private readonly Action[] _whims;

    public RestlessPlayer(PlayedGame game, uint seed)
    {
        _game = game;
        _chance = new SeededRandom(seed);
        _whims = [PressButton, PressButton, PressButton, TurnKey, TurnKey, Pull, Pull, Travel, Visit, Leave, GetRich, Resize, Die];
    }

    private Window? Question => _game.Get<WindowsModel>().GetWindow(WindowTypeEnum.PlayerRespawnWindow) is { IsOpen: true } question ? question : null;

    /// <summary>Charts lead from one find to the next, and the latest scene may cover another one.</summary>
    private bool IsHeldUp => _game.Get<WindowsModel>().HidesWorld || _game.Get<PlayerHolds>().ToString().Length > 0;

    private Vector2 SomePoint => _game.Host.Stage.Screen * new Vector2(_chance.Part(), _chance.Part());

    public void Play(int whims)
    {
        for (var i = 0; i < whims; i++)
        {
            _chance.Pick(_whims)();
            _game.Tick(_chance.Below(_chance.Chance(0.1f) ? 90 : 6));
        }
    }

    /// <summary>Releases all keys, answers all questions, and gives the game time to come to rest.</summary>
    public void Rest()
    {
        foreach (var key in _held) _game.Host.Give(new InputEvent(InputEventKind.KeyUp, key));
        _held.Clear();
        _game.Host.Give(new InputEvent(InputEventKind.PointerUp, Key.MouseLeft));
        _game.Play(4);
        for (var way = 0; way < 3 || (way < MostAnswers && IsHeldUp); way++)
        {
            _game.Host.Give(new InputEvent(InputEventKind.KeyDown, Key.Escape));
            _game.Host.Give(new InputEvent(InputEventKind.KeyUp, Key.Escape));
            _game.Play(0.5); // A press right after Escape would be meant for the window that was there.
            Answer();
            _game.Play(4);
        }
    }

    /// <summary>Escape only closes windows, not scenes or questions.</summary>
    private void Answer()
    {
        if (_game.Get<Scenes>().Root.Find("Transmission") is not null) _game.HearOut();
        else if (ScenesToLeave.Where(_game.IsLoaded).ToArray() is [var scene, ..]) Press(_game.Scene(scene).Find<Button>("ReturnButton"));
        else if (Question is { } question) Press(ButtonsBelow(question.Object).MaxBy(static button => button.ScreenBox.Width)); // Small ones only explain.
        else if (_game.IsLoaded(SceneTypeEnum.MemoryGame)) StepAside();
    }

    /// <summary>The first run of the memory game waits for the player without a limit, and a wrong cell ends it only after the first right one.</summary>
    private void StepAside()
    {
        var cells = _game.Scene(SceneTypeEnum.MemoryGame).Find("Floor")!.Get<MemoryGameFloor>()!.Model.Cells;
        Tap(cells.FindAll(static cell => cell is { Clickable: true, CellType: CellTypeEnum.Correct, SequenceIndex: 0 }));
        Tap(cells.FindAll(static cell => cell is { Clickable: true, CellType: CellTypeEnum.Incorrect }));

        // Not by a press, which would reach the menu if that lies over the cell.
        void Tap(List<CellController> choice)
        {
            if (choice.Count > 0) _game.Fire(new CellTapSignal { CellController = _chance.Pick(choice) });
            _game.Play(0.5);
        }
    }

    private void PressButton()
    {
        var buttons = ButtonsBelow(_game.Scene(SceneTypeEnum.UI)).ToArray();
        Press(buttons.Length > 0 ? _chance.Pick(buttons) : null);
    }

    private void Press(Button? button) => Press(button?.ScreenBox.Centre ?? SomePoint);

    private void Press(Vector2 place)
    {
        _game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, place));
        _game.Tick(_chance.Below(3));
        _game.Host.Give(new InputEvent(InputEventKind.PointerUp, Key.MouseLeft, place));
    }

    private static IEnumerable<Button> ButtonsBelow(SceneObject parent) => parent.Children.Where(static child => child.Active)
        .SelectMany(static child => child is Button { IsInteractable: true } button ? ButtonsBelow(child).Prepend(button) : ButtonsBelow(child));

    private void TurnKey()
    {
        var key = _chance.Pick(Keys);
        var isHeld = _held.Add(key) || !_held.Remove(key);
        _game.Host.Give(new InputEvent(isHeld ? InputEventKind.KeyDown : InputEventKind.KeyUp, key));
    }

    /// <summary>The player may forget to release the pointer.</summary>
    private void Pull()
    {
        _game.Host.Give(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, SomePoint));
        _game.Tick();
        _game.Host.Give(new InputEvent(_chance.Chance(0.5f) ? InputEventKind.PointerUp : InputEventKind.PointerMove, Key.MouseLeft, SomePoint));
    }

    private void Travel() => _game.Fire(new WormholeSignal { LayerToSwitch = _chance.Pick(Layers), IsNextLayer = _chance.Chance(0.5f) });

    /// <summary>Opens a scene that replaces or covers the game.</summary>
    private void Visit() => _chance.Pick<Action>(
    [
        () => _game.Fire(new GameProgressSceneSignal { State = true }),
        () => _game.Fire(new PhysicsTableSceneSignal { State = true, Table = PhysicsTableTypeEnum.MendeleevTable }),
        () => _game.Fire(WindowSignal.Open(WindowTypeEnum.MemoryGameWindow)),
        () => _game.Fire(new GameStatementSignal()),
    ])();

    /// <summary>The clock may have been set back meanwhile.</summary>
    private void Leave() => _game.Minimise(TimeSpan.FromMinutes(_chance.Between(-100, 1000)));

    private void GetRich()
    {
        _game.Pay(_chance.Pick(Resources), _chance.Below(3000));
        _game.Fire(new ExperienceSignal { Experience = _chance.Below(300) });
    }

    private void Die() => _game.Fire(new ParticleDamageSignal(new() { [ResourceTypeEnum.Hydrogen] = 1000 }));

    private void Resize() => _game.Host.Stage.Screen = _chance.Pick(Screens);
}
