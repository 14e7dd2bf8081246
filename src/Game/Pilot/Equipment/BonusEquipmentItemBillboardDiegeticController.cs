namespace Quenvell.UI;

/// <summary>The billboard of equipment in the world. The player gets the equipment for watching a video.</summary>
public sealed class BonusEquipmentItemBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Label _durationInfoText = null!;
    [Content] private readonly AdButton _watchAdButton = null!;

    [Service] private readonly BonusPlayerEquipmentSpawnerManager _spawner = null!;

    protected override void Created()
    {
        base.Created();
        _watchAdButton.Requester = AdRequesterEnum.BonusEquipmentItem;
        _watchAdButton.RewardSound = AudioClipTypeEnum.None; // Equipment has its own sound.
        _watchAdButton.Rewarded += _spawner.Take;
        _watchAdButton.Widget.Clicked += Hide;
    }

    protected override void Enabled() => _durationInfoText.Text = $"Makes you faster for {Math.Ceiling(_spawner.Item?.Equipment.GrantDuration ?? 0):0}s";

    protected override Vector3? FindPlace(string uid) => _spawner.Item is { } item ? item.Place : null;
}
