/*
 * Fills a resource cell according to the kind of find: a gain with its amount, an upgrade level
 * with its own sign, or otherwise a new blueprint. Treasures are marked by the goal's ready state.
 */
namespace Quenvell.UI;

/// <summary>Shows a find from capsules, and who needs it.</summary>
public sealed class CapsuleFind : SceneComponent
{
    [Content] private readonly Image _icon = null!;
    [Content] private readonly Label _note = null!;

    [Service] private readonly Styles _styles = null!;

    public void Show(BaseDropRewardData find)
    {
        var cell = Object.Get<ResourceCell>()!;
        // Reset first, so that no tint stays from an earlier find; the style of an upgrade is
        // applied afterwards.
        _icon.Tint = Colour.White;
        if (find is ResourceDropRewardData { Count: var count }) cell.ShowGain(find.ResourceType, count);
        else if (find is UpgradeDropRewardData level) Show(cell, level);
        else cell.Show("New blueprint", find.ResourceType, ResourceTexts.NameOf(find.ResourceType));
        Object.Get<Goal>()!.State = find.IsTreasure ? GoalStateEnum.Ready : GoalStateEnum.Open;
        _note.Text = find.Remark;
    }

    private void Show(ResourceCell cell, UpgradeDropRewardData level)
    {
        // An upgrade has no resource, so the cell gets None and the icon comes from the style
        // named after the upgrade.
        cell.Show(level.Caption, ResourceTypeEnum.None, level.Name);
        _styles.Apply(_icon, $"upgrade.sign.{level.Upgrade}");
    }
}
