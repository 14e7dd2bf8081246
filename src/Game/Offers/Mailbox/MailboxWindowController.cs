namespace Quenvell.UI;

/// <summary>Shows the list of letters, and beside it the open letter with its gift or link.</summary>
public sealed class MailboxWindowController : SceneComponent
{
    [Content] private readonly EntryList _entries = null!;
    [Content] private readonly Page _mail = null!;
    [Content] private readonly Amounts _rewards = null!;
    [Content] private readonly Label _address = null!;
    [Content] private readonly Label _claimed = null!;
    [Content] private readonly Label _nothing = null!;
    [Content] private readonly Button _actionButton = null!;
    [Content] private readonly Label _actionText = null!;

    [Service] private readonly MailboxManager _mailbox = null!;
    [Service] private readonly AssetsManager _assets = null!;
    [Service] private readonly IHost _host = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private List<MailItemJsonObject> _letters = [];
    private MailItemJsonObject? _opened;

    protected override void Created()
    {
        _entries.Chosen += Open;
        _actionButton.Clicked += DoAction;
    }

    protected override void Enabled()
    {
        _opened = null;
        ShowEntries();
        _nothing.Active = _letters.Count == 0;
        _mail.Object.Active = _letters.Count > 0;
        if (_letters.Count > 0) _entries.Select(0);
        else ShowAction();
    }

    private void ShowEntries()
    {
        _letters = [.. _mailbox.Letters];
        _entries.Show(_letters, (Entry entry, MailItemJsonObject letter) =>
        {
            entry.Show(EnvelopeOf(letter), letter.Title ?? "", letter.Date ?? "", isNew: !_mailbox.IsMailRead(letter.Id));
            entry.Object.Get<MailPreview>()!.Deleted = () => Delete(letter);
        });
    }

    /// <summary>The open letter stays open, even if it is the deleted one. Otherwise the player would lose a gift that they haven't claimed yet.</summary>
    private void Delete(MailItemJsonObject letter)
    {
        _signalBus.Fire(new DeleteMailSignal { MailId = letter.Id });
        ShowEntries();
        _entries.Select(_letters.IndexOf(_opened!));
    }

    private Sprite EnvelopeOf(MailItemJsonObject letter) =>
        _assets.GetAsset(_mailbox.IsMailRead(letter.Id) ? AssetTypeEnum.MailOpenImage : AssetTypeEnum.MailClosedImage);

    private void Open(int place)
    {
        _opened = _letters[place];
        _signalBus.Fire(new OpenMailSignal { MailId = _opened.Id });
        ShowEntries();
        var picture = _opened.Resources.Count > 0 ? _assets.GetIcon(_opened.Resources.Keys.First()) : EnvelopeOf(_opened);
        _mail.Show(picture, _opened.Title ?? "", _opened.Message ?? "");
        ShowAction();
    }

    /// <summary>Shows the address of a link, so that the player can read it first.</summary>
    private void ShowAction()
    {
        var isLink = _opened?.CallToActionType == CallToActionTypeEnum.OpenURL;
        var isClaimed = _opened is not null && _mailbox.IsRewardClaimed(_opened.Id);
        _rewards.Show(_opened?.Resources ?? [], "+");
        _claimed.Active = isClaimed;
        _address.Text = _opened switch
        {
            null => "",
            _ when isLink => _opened.URL!,
            _ => string.Join(", ", _opened.Equipment.Select(static item => $"{item.Key} for {TimeUtils.ToShortFormattedTime((int)item.Value).TrimEnd()}")),
        };
        _actionText.Text = isLink ? "Open link" : "Claim";
        _actionButton.Active = isLink || (_opened is { HasRewards: true } && !isClaimed);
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
        ShowAction();
    }
}
