namespace Quenvell.MemoryGame.UI;

/// <summary>A row of what the win streaks pay, and at which levels. A star takes the place of each prize that is won.</summary>
public sealed class StreakPrizes : SceneComponent
{
    private MemoryGameSo _settings = null!;

    public int Count => _settings.WinStreakResources.Count;

    private ItemList Row => Object.Get<ItemList>()!;

    public void Init(MemoryGameSo settings) => _settings = settings;

    /// <summary>With the stars of a run that has come to this level.</summary>
    public void Show(int level) => Row.Show<Widget, (ResourceTypeEnum Prize, int Level)>(
        [.. _settings.WinStreakResources.Select((reward, place) => (reward.ResourceType, (place + 1) * _settings.WinStreakPerLevels))],
        (prize, item) =>
        {
            prize.GetInChildren<ResourceIcon>()!.Resource = item.Prize;
            prize.Find<Label>("Level").Text = $"{item.Level}";
            prize.Find("Star")!.Active = level >= item.Level;
            prize.Find("Medal")!.Active = level < item.Level;
        });

    public SceneObject StarOf(int streak) => Object.Children[streak - 1].Find("Star")!;

    protected override void Created() => Show(0);
}
