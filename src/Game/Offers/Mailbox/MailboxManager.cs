namespace Quenvell.Game;

/// <summary>Keeps the current letters and what the player has done with them. The gift in a letter is paid once.</summary>
public sealed class MailboxManager(
    SaveManager saveManager, FirebaseManager remoteValues, FormerLettersSO formerLetters, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Mailbox, SaveKeysEnum.MailboxManager), IInitializable
{
    [SaveField] private List<MailData> _mails = [];

    private List<MailItemJsonObject> _letters = [];

    /// <summary>The letters that the player has not deleted.</summary>
    public IReadOnlyList<MailItemJsonObject> Letters => _letters.FindAll(letter => !Find(letter.Id).IsDeleted);

    public bool HasUnread => Letters.Any(letter => !IsMailRead(letter.Id));

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<FirebaseInitializationSignal>(ReadMails, lifetime);
        signalBus.Subscribe<OpenMailSignal>(signal => Change(signal.MailId, static mail => mail.IsMessageRead = true), lifetime);
        signalBus.Subscribe<DeleteMailSignal>(signal => Change(signal.MailId, static mail => mail.IsDeleted = true), lifetime);
        signalBus.Subscribe<MailRewardsClaimedSignal>(OnClaim, lifetime);
    }

    public bool IsMailRead(string mailId) => Find(mailId).IsMessageRead;

    public bool IsRewardClaimed(string mailId) => Find(mailId).IsRewardClaimed;

    /// <summary>
    /// Reads the letters, which happens at each start. A letter that was removed and comes back counts as new. A list that can't be read changes nothing.
    /// </summary>
    public void ReadMails()
    {
        if (remoteValues.GetJsonObject<MailJsonObject>(FirebaseRemoteConfigKeys.Mails, AreSound) is not { Mails: { } mails }) return;
        _letters = [.. mails.Where(static letter => letter.IsOfUse).DistinctBy(static letter => letter.Id)];
        var gone = remoteValues.IsMissing(FirebaseRemoteConfigKeys.Mails) ? [] : _mails.FindAll(mail => !mails.Exists(letter => letter.Id == mail.Id));
        _mails.RemoveAll(gone.Contains);
        _mails.AddRange(
            _letters.Where(letter => !_mails.Exists(mail => mail.Id == letter.Id)).Select(static letter => new MailData { Id = letter.Id }).ToList());
        SaveFields(forceImmediateWrite: false);
        foreach (var mail in gone)
        {
            if (mail is { IsRewardClaimed: false, IsDeleted: false } && formerLetters.Gifts.TryGetValue(mail.Id, out var gift))
                signalBus.Fire(new BonusResourcesSignal { Resources = gift });
        }
    }

    private static bool AreSound(MailJsonObject? list) => list is null || list.Mails?.TrueForAll(static letter =>
        letter is { Id.Length: > 0 }
        && FirebaseManager.AreSound(letter.ResourceRewards)
        && FirebaseManager.AreSound(letter.CurrencyRewards)
        && (letter.EquipmentRewards?.Values.All(static seconds => seconds is >= 0 and <= int.MaxValue) ?? true)) is true;

    private MailData Find(string mailId) => _mails.Find(mail => mail.Id == mailId) ?? new MailData { Id = mailId };

    private void Change(string mailId, Action<MailData> change)
    {
        change(Find(mailId));
        SaveFields(forceImmediateWrite: false);
    }

    private void OnClaim(MailRewardsClaimedSignal signal)
    {
        if (_mails.Find(mail => mail.Id == signal.MailId) is not { IsRewardClaimed: false } mail) return;
        if (_letters.Find(letter => letter.Id == signal.MailId) is not { HasRewards: true } letter) return;
        mail.IsRewardClaimed = true;
        SaveFields(forceImmediateWrite: true);
        if (letter.Resources.Count > 0) signalBus.Fire(new BonusResourcesSignal { Resources = letter.Resources });
        foreach (var (equipment, seconds) in letter.Equipment)
        {
            Handle(PlayerEquipmentOperationTypeEnum.Grant);
            Handle(PlayerEquipmentOperationTypeEnum.Equip);

            void Handle(PlayerEquipmentOperationTypeEnum operation) => signalBus.Fire(new PlayerEquipmentOperationSignal
            {
                PlayerEquipmentOperationType = operation, EquipmentType = equipment, GrantTime = seconds,
            });
        }
    }
}
