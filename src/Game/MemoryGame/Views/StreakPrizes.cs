namespace Quenvell.MemoryGame.UI;

/// <summary>A row of what the win streaks pay, and at which levels. A star takes the place of each prize that is won.</summary>
public sealed class StreakPrizes : SceneComponent
{
    private MemoryGameSo _settings = null!;

    public int Count => _settings.WinStreakResources.Count;

    private ItemList Row => Object.Get<ItemList>()!;

    public void Init(MemoryGameSo settings) => _settings = settings;

    /// <summary>The first ones are won.</summary>
    public void Show(int won) => Row.Show<Widget, (ResourceTypeEnum Prize, int Streak)>(
        [.. _settings.WinStreakResources.Select(static (reward, place) => (reward.ResourceType, place + 1))],
        (prize, item) =>
        {
            prize.GetInChildren<ResourceIcon>()!.Resource = item.Prize;
            prize.Find<Label>("Level").Text = $"{item.Streak * _settings.WinStreakPerLevels}";
            prize.Find("Star")!.Active = item.Streak <= won;
            prize.Find("Medal")!.Active = item.Streak > won;
        });

    public SceneObject StarOf(int streak) => Object.Children[streak - 1].Find("Star")!;

    protected override void Created() => Show(0);
}
