namespace Quenvell.UI;

/// <summary>Shows the last words of the story in front of the system where the player's peoples live. The game keeps running behind the window.</summary>
public sealed class GameStatementWindowController : SceneComponent
{
    private const float SecondsToAppear = 0.6f;
    private const float SecondsBetweenParts = 0.35f;

    /// <summary>Longer than for other parts, since these tell what the player has built.</summary>
    private const float SecondsBetweenFeats = 0.9f;

    private const float SecondsToRead = 4.4f;

    private const PlayerHoldEnum Held = PlayerHoldEnum.Hud | PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels | PlayerHoldEnum.Joystick
        | PlayerHoldEnum.Damage | PlayerHoldEnum.Storage;

    [Content] private readonly SceneObject _home = null!;
    [Content] private readonly Widget _shade = null!;
    [Content] private readonly Widget _words = null!;
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _town = null!;
    [Content] private readonly Label _farewell = null!;
    [Content] private readonly ItemList _numbers = null!;
    [Content] private readonly ItemList _tally = null!;
    [Content] private readonly Button _button = null!;

    [Service] private readonly EntropySO _entropy = null!;
    [Service] private readonly UniverseTally _universe = null!;
    [Service] private readonly HomeSystem _homeSystem = null!;
    [Service] private readonly LooseEnds _ends = null!;
    [Service] private readonly GameManager _game = null!;
    [Service] private readonly MusicPlayer _music = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created() => _button.Clicked += () =>
    {
        _button.Active = false;
        _game.SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsEndingDue, false);
        _signalBus.Fire<TransitionFadeoutStartSignal>();
    };

    protected override void Enabled()
    {
        foreach (var page in _words.Children) page.Active = false;
        _button.Active = _home.Active = _shade.Active = false;
        _signalBus.Subscribe<TransitionSignalTriggerSignal>(OnCovered, WhileEnabled);
        _signalBus.Fire<TransitionFadeoutStartSignal>();
    }

    protected override void Disabled() => _music.ReturnToLayer();

    /// <summary>Called while the transition covers the screen: first to show the ending, then to close it.</summary>
    private void OnCovered()
    {
        if (_home.Active)
        {
            _signalBus.Fire(new GameStatementSignal { State = false });
            return;
        }

        _home.Active = _shade.Active = true;
        _title.Text = _ends.AreTied ? "Everybody is home" : "Somebody is home";
        _town.Text = _homeSystem.TellTown();
        _farewell.Text = _ends.AreTied ? "No loose end is left. Stay as long as you like." : "Everything goes on from here. So can you.";
        _holds.Take(this, Held, WhileEnabled);
        _signalBus.Fire<AudioBackgroundIntroSignal>();
        _numbers.Show<SceneObject, VantorNumberSO>(_entropy.Numbers, static (tile, number) =>
        {
            tile.Find<Label>("Value").Text = number.Value;
            tile.Find<Label>("Name").Text = number.Name;
        });
        _tally.Show<SceneObject, (string Sign, string Text)>(_universe.Tell(), static (tile, made) =>
        {
            tile.Find<Image>("Icon").Sprite = new NamedSprite(made.Sign);
            tile.Find<Label>("Text").Text = made.Text;
        });
        _waits.Start(Speak);
    }

    /// <summary>Shows the pages one after another. The last page stays, and the button to leave appears.</summary>
    private async Task Speak()
    {
        var last = _words.Children[^1];
        foreach (var page in _words.Children.Cast<Widget>())
        {
            await _waits.Seconds(SecondsToAppear, WhileEnabled);
            page.Active = true;
            page.Alpha = 1;
            List<Widget> parts = [.. page.Children.SelectMany(static part => part is RowLayout row ? row.Children : [part]).Cast<Widget>()];
            foreach (var part in parts) part.Alpha = 0;
            foreach (var part in parts)
            {
                _signalBus.PlaySound(AudioClipTypeEnum.MemoryGameCellReveal);
                Fade(part, 0, 1);
                await _waits.Seconds(SecondsAfter(part), WhileEnabled);
            }

            if (page == last) break;
            await _waits.Seconds(SecondsToRead / 2, WhileEnabled);
            Fade(page, 1, 0);
        }

        // The button appears only now, so that nobody skips the last words by accident.
        _button.Active = true;
    }

    private float SecondsAfter(Widget part) =>
        part is Label ? SecondsToRead / 2 : part.Parent == _tally.Object ? SecondsBetweenFeats : SecondsBetweenParts;

    private void Fade(Widget part, float from, float to) => _tweens.Value(from, to, SecondsToAppear, alpha => part.Alpha = alpha, WhileEnabled);
}
