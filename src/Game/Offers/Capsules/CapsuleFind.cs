namespace Quenvell.UI;

/// <summary>Shows a find from capsules, and who needs it.</summary>
public sealed class CapsuleFind : SceneComponent
{
    /// <summary>The signs of the window where the player buys these levels.</summary>
    private static readonly Dictionary<UpgradeTypeEnum, (string Sign, Colour Tint)> Upgrades = new()
    {
        [UpgradeTypeEnum.StorageCapacity] = ("bag", Colour.Rgb(0x6FE9FF)),
        [UpgradeTypeEnum.FlyingSpeed] = ("rocket", Colour.Rgb(0xFFD469)),
        [UpgradeTypeEnum.CollectRadius] = ("target", Colour.Rgb(0xC79BFF)),
        [UpgradeTypeEnum.PlayerHealth] = ("heart", Colour.Rgb(0xFF8298)),
        [UpgradeTypeEnum.OfflineTimeInMinutes] = ("clock", Colour.Rgb(0x8DFFC6)),
    };

    [Content] private readonly Image _icon = null!;
    [Content] private readonly Label _note = null!;

    public void Show(BaseDropRewardData find)
    {
        var cell = Object.Get<ResourceCell>()!;
        _icon.Tint = Colour.White;
        if (find is ResourceDropRewardData { Count: var count }) cell.ShowGain(find.ResourceType, count);
        else if (find is UpgradeDropRewardData level) Show(cell, level);
        else cell.Show("New blueprint", find.ResourceType, ResourceTexts.NameOf(find.ResourceType));
        Object.Get<Goal>()!.State = find.IsTreasure ? GoalStateEnum.Ready : GoalStateEnum.Open;
        _note.Text = find.Remark;
    }

    private void Show(ResourceCell cell, UpgradeDropRewardData level)
    {
        (var sign, _icon.Tint) = Upgrades[level.Upgrade];
        cell.Show(level.Caption, new NamedSprite(sign), level.Name);
    }
}
