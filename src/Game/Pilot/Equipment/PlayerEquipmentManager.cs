namespace Quenvell.Game;

/// <summary>Knows which equipment the player owns and wears. Temporary equipment is removed when its time is over.</summary>
public sealed class PlayerEquipmentManager(
    EquipmentItemsSO configuration, SignalBus signalBus, Lifetime lifetime, TimeManager timers, TimeProvider clock, SaveManager saveManager,
    ILogger<PlayerEquipmentManager> logger)
    : SavableObject(saveManager, SaveFileEnum.PlayerEquipment, SaveKeysEnum.PlayerEquipmentManager), IInitializable
{
    [SaveField] private List<PlayerCharacterEquipmentItemSaveData> _availableItems = [];
    [SaveField] private Dictionary<PlayerCharacterEquipmentSlotTypeEnum, EquipmentTypeEnum> _equippedItems = [];

    private bool _isPutOnAgain;

    public IReadOnlyList<PlayerCharacterEquipmentItemSaveData> AvailableItems => _availableItems;

    private DateTime Now => clock.GetUtcNow().UtcDateTime;

    public void Initialize()
    {
        LoadFields();
        _availableItems.RemoveAll(item => item.IsExpiryDate && item.ExpiryDate <= Now);
        foreach (var (slot, type) in _equippedItems.ToArray())
        {
            if (!Owns(type) || !configuration.Items.ContainsKey(type)) _equippedItems.Remove(slot);
        }

        foreach (var item in _availableItems)
        {
            if (item.IsExpiryDate
                && !timers.HasTimer(TimerOf(item.EquipmentType), CompletedActionTypeEnum.EquipmentItem))
            {
                StartTimer(item);
            }
        }

        SaveFields(forceImmediateWrite: false);
        signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);
        signalBus.Subscribe<PlayerEquipmentOperationSignal>(OnOperation, lifetime);
    }

    public bool Wears(EquipmentTypeEnum type) => _equippedItems.ContainsValue(type);

    public IReadOnlyCollection<EquipmentTypeEnum> GetEquippedItems() => _equippedItems.Values;

    /// <summary>Gives equipment for some seconds, or for ever if the seconds are 0. Owned equipment that lasts longer is kept instead.</summary>
    public void GrantAvailableEquipment(EquipmentTypeEnum type, double seconds) => Grant(type, seconds == 0 ? null : Now.AddSeconds(seconds));

    public void RevokeAvailableEquipment(EquipmentTypeEnum type)
    {
        foreach (var slot in _equippedItems.Where(worn => worn.Value == type).Select(static worn => worn.Key).ToArray()) ClearEquippedSlot(slot);
        _availableItems.RemoveAll(item => item.EquipmentType == type);
        SaveFields(forceImmediateWrite: true);
        StopTimer(type);
    }

    /// <summary>Puts on owned equipment, which replaces that in the same slot.</summary>
    public void SetItemEquipped(EquipmentTypeEnum type)
    {
        if (!Owns(type)) return;
        if (!configuration.Items.TryGetValue(type, out var item))
        {
            logger.LogWarning("Could not load asset ({Type})", type);
            return;
        }

        _equippedItems[item.EquipmentSlot] = type;
        ReportChange(AudioClipTypeEnum.BonusEquipmentItemPickUp);
    }

    /// <summary>Takes off the equipment in this slot. The player still owns it.</summary>
    public void ClearEquippedSlot(PlayerCharacterEquipmentSlotTypeEnum slot)
    {
        if (_equippedItems.Remove(slot)) ReportChange(AudioClipTypeEnum.BonusEquipmentItemTimedOut);
    }

    /// <summary>Plays the effects for equipment that is still worn from the last session. Only the first call has an effect.</summary>
    public void PutOnAgain()
    {
        if (_isPutOnAgain) return;
        _isPutOnAgain = true;
        foreach (var worn in _equippedItems.Values.ToArray()) SetItemEquipped(worn);
    }

    /// <summary>The name of the timer for temporary equipment of this type.</summary>
    internal static string TimerOf(EquipmentTypeEnum type) => $"{(int)type}";

    private bool Owns(EquipmentTypeEnum type) => _availableItems.Exists(item => item.EquipmentType == type);

    private void Grant(EquipmentTypeEnum type, DateTime? expiry)
    {
        var place = _availableItems.FindIndex(item => item.EquipmentType == type);
        if (place >= 0)
        {
            var owned = _availableItems[place];
            if (expiry is not null && (!owned.IsExpiryDate || expiry <= owned.ExpiryDate)) return;
            _availableItems.RemoveAt(place);
            StopTimer(type);
        }

        var item = new PlayerCharacterEquipmentItemSaveData(type, expiry is not null, expiry ?? default);
        _availableItems.Add(item);
        if (item.IsExpiryDate) StartTimer(item);
        SaveFields(forceImmediateWrite: true);
    }

    private void ReportChange(AudioClipTypeEnum sound)
    {
        SaveFields(forceImmediateWrite: true);
        signalBus.Fire<PlayerEquipmentChangeSignal>();
        signalBus.Fire(new PlayerVFXSignal { Type = PlayerVFXTypeEnum.RewardBurst });
        signalBus.PlaySound(sound);
    }

    private void StartTimer(in PlayerCharacterEquipmentItemSaveData item) => signalBus.Fire(new RegisterTimeSignal
    {
        UID = TimerOf(item.EquipmentType),
        Id = CompletedActionTypeEnum.EquipmentItem,
        Duration = Math.Max(0, (item.ExpiryDate - Now).TotalSeconds),
    });

    private void StopTimer(EquipmentTypeEnum type) =>
        signalBus.Fire(new RemoveTimeSignal { GUID = TimerOf(type), CompletedActionTypeID = CompletedActionTypeEnum.EquipmentItem });

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.EquipmentItem) return;
        if (Enum.TryParse<EquipmentTypeEnum>(signal.GUID, out var type) && Enum.IsDefined(type)) RevokeAvailableEquipment(type);
        else logger.LogWarning("Received EquipmentItem time signal that does not corresponds to any existing item");
    }

    private void OnOperation(PlayerEquipmentOperationSignal signal)
    {
        switch (signal.PlayerEquipmentOperationType)
        {
            case PlayerEquipmentOperationTypeEnum.Grant: Grant(signal.EquipmentType, Now.AddSeconds(signal.GrantTime)); break;
            case PlayerEquipmentOperationTypeEnum.Revoke: RevokeAvailableEquipment(signal.EquipmentType); break;
            case PlayerEquipmentOperationTypeEnum.Equip: SetItemEquipped(signal.EquipmentType); break;
        }
    }
}
