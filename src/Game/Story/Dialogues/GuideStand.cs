namespace Quenvell.UI;

/// <summary>Finds a place for the guide while they speak, where they hide neither the HUD nor what the player looks at.</summary>
public sealed class GuideStand : WidgetComponent
{
    private const string Aside = ".aside";

    /// <summary>Height and radius of a thing in the world of which the guide may be speaking.</summary>
    private const float HeightOfSubject = 15, RadiusOfSubject = 14;

    /// <summary>Distance between the speech bubble and the HUD below it.</summary>
    private const float Gap = 10;

    /// <summary>Distance between the speech bubble and a highlighted button below it, where the hand points at the button.</summary>
    private const float RoomForHand = 64;

    /// <summary>Width of the guide's picture, and of the tail of the bubble, beside which the bubble stands.</summary>
    private const float RoomForPicture = 150, Tail = 12;

    /// <summary>Height of the buttons in the right corner, with a distance above them.</summary>
    private const float HeightOfCorner = 110;

    /// <summary>In a narrower bubble the words would become too small.</summary>
    private const float LeastWidth = 600;

    [Content] private readonly Widget _veil = null!;
    [Content] private readonly Widget _speechBubble = null!;
    [Content] private readonly Image _tail = null!;
    [Content] private readonly Panel _bubble = null!;
    [Content] private readonly Widget _room = null!;
    [Content] private readonly Image _guide = null!;
    [Content] private readonly Button _muteButton = null!;
    [Content] private readonly Widget _monologueContentPanel = null!;
    [Content] private readonly Label _monologueLabel = null!;
    [Content] private readonly Image _next = null!;
    [Content] private readonly Widget _optionRoom = null!;
    [Content] private readonly Label _optionLabel = null!;
    [Content] private readonly Widget _options = null!;

    [Service] private readonly Scenes _scenes = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly HighlightModel _highlight = null!;
    [Service] private readonly OpenBillboards _billboards = null!;
    [Service] private readonly SignRoom _signs = null!;
    [Service] private readonly HudParts _hud = null!;
    [Service] private readonly ThingsOnScreen _things = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly Styles _styles = null!;

    private (Widget Part, string Style)[] _parts = [];
    private bool _isAtEpochs;
    private bool _isAside;
    private bool _isBesideCard;
    private bool _isBesideSubject;
    private bool _holdsPlayer;

    /// <summary>Where the player was when the guide began, who mostly speaks of something there.</summary>
    private Vector3? _subject;
    private float _aboveHud;

    private bool AreEpochsShown => _scenes.IsLoaded(nameof(SceneTypeEnum.GameProgress));

    /// <summary>
    /// Whether the guide can return to the usual place, since the window or card there is gone. Beside it the guide covers the joystick and the boosters.
    /// </summary>
    private bool HasRoomAgain => _isAside && !_isBesideSubject && !_windows.CoversWorld && _highlight.Target is null
        && !(_isBesideCard && _billboards.AreAnyOpen);

    private bool HidesWhatIsLit => _highlight.Target?.ScreenBox.Meets(_speechBubble.ScreenBox) is true;

    private bool HidesCard => !_holdsPlayer && (_billboards.IsAnyOver(_guide.ScreenBox) || _billboards.IsAnyOver(_bubble.ScreenBox));

    private bool HidesSubject => !_holdsPlayer && _subject is { } place
        && _things.Standing(place + new Vector3(0, HeightOfSubject, 0), RadiusOfSubject).Meets(_guide.ScreenBox);

    /// <summary>Puts the guide in place. The screen is darkened only while the player is held, and never in the scene of the epochs.</summary>
    public void Begin(bool holdsPlayer)
    {
        _holdsPlayer = holdsPlayer;
        _subject = _player.GetPlayerPosition();
        StandAgain();
    }

    protected override void Created()
    {
        _parts =
        [
            (_veil, "guide.veil"), (_speechBubble, "guide"), (_guide, "guide.picture"), (_tail, "guide.tail"), (_bubble, "guide.bubble"),
            (_room, "guide.room"), (_monologueLabel, "guide.words"), (_next, "guide.next"), (_muteButton, "guide.mute"),
            (_optionRoom, "guide.ask.room"), (_optionLabel, "guide.ask.words"), (_options, "guide.ask.answers"),
        ];
        _signs.Add(_bubble, SignRank.Billboard);
        _signs.Add(_guide, SignRank.Billboard);
    }

    protected override void Updated()
    {
        if (AreEpochsShown != _isAtEpochs || HasRoomAgain) StandAgain(); // The player may enter or leave the epochs while the guide speaks.
        if (_monologueContentPanel.Active) MakeRoom();
        if (!_isAside || _isBesideCard) StandAboveHud();
    }

    private void StandAgain()
    {
        _isAtEpochs = AreEpochsShown;
        _veil.Active = !_isAtEpochs && _holdsPlayer;
        _isAside = !_isAtEpochs && _windows.CoversWorld;
        _isBesideCard = _isBesideSubject = false;
        Apply(_isAtEpochs ? ".epochs" : _isAside ? Aside : _holdsPlayer ? "" : ".flight");
        if (!_isAside) StandAboveHud();
    }

    /// <summary>
    /// Raises the speech bubble above the HUD, also above buttons that reappear during the speech. The guide's picture stays at the edge of the screen. Only
    /// parts of the HUD that overlap the bubble's original place count.
    /// </summary>
    private void StandAboveHud()
    {
        var scale = Canvas.ScaleFor(_bubble.Canvas!.ScreenBox.Size);
        var below = _bubble.ScreenBox.Moved(0, _aboveHud * scale);
        var rise = 0f;
        foreach (var part in _hud.Boxes)
        {
            if (part.Meets(below)) rise = MathF.Max(rise, (below.Bottom - part.Y) / scale + Gap);
        }

        if (rise <= _aboveHud) return;
        var way = new Vector2(0, rise - _aboveHud);
        _aboveHud = rise;
        _bubble.Offset -= way;
        _tail.Offset -= way;
        Widget.RebuildNow();
    }

    /// <summary>Moves the guide out of the way of an open window, a highlighted element, a card or the subject of the speech.</summary>
    private void MakeRoom()
    {
        if (_isAside && !_isBesideCard)
        {
            if (!HidesWhatIsLit)
            {
                if (!_windows.CoversWorld && HidesCard) StandBesideCard();
                return;
            }

            if (_windows.CoversWorld) _styles.Apply(_speechBubble, "guide.above");
            else StandAboveLit();
        }
        else if (_windows.CoversWorld || HidesWhatIsLit)
        {
            StepAside(isForCard: false);
        }
        else if (HidesCard)
        {
            if (!_isAside) StepAside(isForCard: true);
            if (HidesCard) StandBesideCard();
        }
        else if (!_isAside && HidesSubject)
        {
            _isBesideSubject = true;
            StepAside(isForCard: false);
        }
    }

    /// <summary>
    /// Moves the guide to the wider side of a card that stands at the bottom of the screen as well. If there is too little room, the guide stands above the
    /// buttons in the right corner.
    /// </summary>
    private void StandBesideCard()
    {
        var screen = _bubble.Canvas!.ScreenBox;
        var scale = Canvas.ScaleFor(screen.Size);
        var strip = _guide.ScreenBox.With(_bubble.ScreenBox) with { X = screen.X, Width = screen.Width };
        var (left, right) = (screen.Right, screen.X);
        foreach (var card in _billboards.Boxes)
        {
            if (card.Meets(strip)) (left, right) = (MathF.Min(left, card.X), MathF.Max(right, card.Right));
        }

        var end = FindEnd(strip, right, screen.Bottom);
        var isAboveCorner = MathF.Max(left - screen.X, end - right) / scale - 2 * Gap < LeastWidth;
        if (isAboveCorner) end = FindEnd(strip, right, screen.Bottom - HeightOfCorner * scale);
        var isLeft = left - screen.X > end - right;
        var (start, room) = isLeft ? (screen.X, left - screen.X) : (right, end - right);
        var width = MathF.Min(_speechBubble.Width, room / scale - 2 * Gap);
        if (width < LeastWidth) return;
        _speechBubble.Offset = new Vector2((start - screen.X) / scale + Gap, isAboveCorner ? -HeightOfCorner : _speechBubble.Offset.Y);
        _speechBubble.Width = width;
        _bubble.Width = width - RoomForPicture;
        _tail.Offset = _tail.Offset with { X = Tail - _bubble.Width };
        Widget.RebuildNow();
    }

    /// <summary>Returns where the HUD begins to the right of a card. Parts that begin below the lowest height don't count.</summary>
    private float FindEnd(in Box strip, float right, float lowest)
    {
        var end = _bubble.Canvas!.ScreenBox.Right;
        foreach (var part in _hud.Boxes) if (part.X >= right && part.Y < lowest && part.Meets(strip)) end = MathF.Min(end, part.X);
        return end;
    }

    /// <summary>Raises the guide above the highlighted button. At the top of the screen they would cover the quests and the balances.</summary>
    private void StandAboveLit()
    {
        var way = (_speechBubble.ScreenBox.Bottom - _highlight.Target!.ScreenBox.Y) / Canvas.ScaleFor(_bubble.Canvas!.ScreenBox.Size);
        _speechBubble.Offset -= new Vector2(0, way + RoomForHand);
        Widget.RebuildNow();
    }

    private void StepAside(bool isForCard)
    {
        _isAside = true;
        _isBesideCard = isForCard;
        Apply(Aside);
    }

    private void Apply(string look)
    {
        _aboveHud = 0;
        foreach (var (part, style) in _parts) _styles.Apply(part, style + look);
        Widget.RebuildNow();
    }
}
