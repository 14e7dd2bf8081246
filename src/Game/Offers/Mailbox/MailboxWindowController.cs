namespace Quenvell.UI;

/// <summary>Shows the list of letters, and beside it the open letter with its gift or link.</summary>
public sealed class MailboxWindowController : SceneComponent
{
    [Content] private readonly ScrollView _mailsPreviewContainer = null!;
    [Content] private readonly EntryList _entries = null!;
    [Content] private readonly Page _mail = null!;
    [Content] private readonly Amounts _rewards = null!;
    [Content] private readonly Label _address = null!;
    [Content] private readonly Label _nothing = null!;
    [Content] private readonly Button _actionButton = null!;
    [Content] private readonly Label _actionText = null!;
    [Content] private readonly Button _nextButton = null!;
    [Content] private readonly Button _deleteMailButton = null!;
    [Content] private readonly Label _deleteText = null!;

    [Service] private readonly MailboxManager _mailbox = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly IHost _host = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private IReadOnlyList<MailItemJsonObject> _letters = [];
    private MailItemJsonObject? _opened;
    private bool _isDeletionAsked;

    protected override void Created()
    {
        _entries.Chosen += Open;
        _actionButton.Clicked += DoAction;
        _nextButton.Clicked += OpenNext;
        _deleteMailButton.Clicked += Delete;
    }

    protected override void Enabled()
    {
        _mailbox.ReadMails();
        ShowLetters();
    }

    /// <summary>Opens the next letter, which is the one that news about the post names. Without one, opens the newest.</summary>
    private void ShowLetters()
    {
        _letters = _mailbox.Letters;
        _nothing.Active = _letters.Count == 0;
        _mail.Object.Active = _letters.Count > 0;
        if (_letters.Count > 0) _entries.Select(Math.Max(0, FindNext()));
        else ShowEntries();
        ShowAction();
    }

    private void ShowEntries() => _entries.Show(_letters, (Entry entry, MailItemJsonObject letter) =>
        entry.Show(EnvelopeOf(letter), letter.Title ?? "", letter.Date ?? "", isNew: _mailbox.IsNew(letter)));

    private Sprite EnvelopeOf(MailItemJsonObject letter) =>
        _assets.GetAsset(_mailbox.IsMailRead(letter.Id) ? AssetTypeEnum.MailOpenImage : AssetTypeEnum.MailClosedImage);

    private Sprite PictureOf(MailItemJsonObject letter) => letter.Picture is { } picture ? new NamedSprite(picture) : EnvelopeOf(letter);

    private void Open(int place)
    {
        _opened = _letters[place];
        _signalBus.Fire(new OpenMailSignal { MailId = _opened.Id });
        ShowEntries();
        _mail.Show(PictureOf(_opened), _opened.Title ?? "", _opened.Message ?? "");
        ShowAction();
    }

    private void OpenNext()
    {
        var next = FindNext();
        _entries.Select(next);
        _mailsPreviewContainer.Reveal((Widget)_entries.Object.GetAllInChildren<Entry>().First(entry => entry.Place == next).Object);
    }

    /// <summary>Returns the place of the next letter that is unread or holds a gift, or -1.</summary>
    private int FindNext() => _mailbox.FindNext() is { } next ? _letters.ToList().IndexOf(next) : -1;

    /// <summary>Shows the address of a link, so that the player can read it first.</summary>
    private void ShowAction()
    {
        var letter = _letters.Count > 0 ? _opened : null;
        var isLink = letter?.CallToActionType == CallToActionTypeEnum.OpenURL;
        var isClaimed = letter is not null && _mailbox.IsRewardClaimed(letter.Id);
        _rewards.Show(letter is null || isClaimed ? new Dictionary<ResourceTypeEnum, double>() : letter.Resources, "+");
        _address.Text = letter switch
        {
            null => "",
            _ when isLink => letter.URL!,
            _ when isClaimed => "Rewards claimed",
            _ => string.Join(", ", letter.Equipment.Select(static item => $"{item.Key} for {TimeUtils.ToLength(item.Value)}")),
        };
        _actionText.Text = isLink ? "Open link" : "Claim";
        _actionButton.Active = isLink || (letter is not null && _mailbox.HoldsGift(letter));
        _nextButton.Active = !_actionButton.Active && FindNext() >= 0;
        _deleteMailButton.Active = letter is not null;
        ShowDeletion(isAsked: false);
    }

    /// <summary>Deleting a letter with a gift needs a second press. The second click of a double click is ignored.</summary>
    private void Delete()
    {
        if (_opened is not { } letter || _pointer.IsSecondPress) return;
        if (_mailbox.HoldsGift(letter) && !_isDeletionAsked)
        {
            ShowDeletion(isAsked: true);
            return;
        }

        _signalBus.Fire(new DeleteMailSignal { MailId = letter.Id });
        ShowLetters();
    }

    private void ShowDeletion(bool isAsked)
    {
        _isDeletionAsked = isAsked;
        _deleteText.Text = isAsked ? "With the gift in it?" : "Delete";
    }

    private void DoAction()
    {
        if (_opened is not { } letter) return;
        if (letter.CallToActionType == CallToActionTypeEnum.OpenURL)
        {
            _host.OpenLink(letter.URL!);
            return;
        }

        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = letter.Resources.Keys, EmitterRect = _actionButton });
        _signalBus.Fire(new MailRewardsClaimedSignal { MailId = letter.Id });
        ShowEntries();
        ShowAction();
    }
}
