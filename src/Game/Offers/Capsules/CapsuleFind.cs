namespace Quenvell.UI;

/// <summary>Shows a find from capsules, and who needs it.</summary>
public sealed class CapsuleFind : SceneComponent
{
    [Content] private readonly Label _note = null!;

    public void Show(BaseDropRewardData find)
    {
        var cell = Object.Get<ResourceCell>()!;
        if (find is ResourceDropRewardData { Count: var count }) cell.ShowGain(find.ResourceType, count);
        else if (find is UpgradeDropRewardData { Name: var name }) cell.Show("A level for your suit", new NamedSprite("up"), name);
        else cell.Show("New blueprint", find.ResourceType, ResourceTexts.NameOf(find.ResourceType));
        Object.Get<Goal>()!.State = find.IsTreasure ? GoalStateEnum.Ready : GoalStateEnum.Open;
        _note.Text = find.Remark;
    }
}
