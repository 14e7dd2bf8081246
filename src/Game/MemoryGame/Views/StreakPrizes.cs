namespace Quenvell.MemoryGame.UI;

/// <summary>Shows the prizes of the win streaks and their levels. A star replaces each prize that is won.</summary>
public sealed class StreakPrizes : SceneComponent
{
    /// <summary>Scale of the next prize.</summary>
    private const float NextScale = 1.22f;

    [Service] private readonly MemoryGameSo _settings = null!;

    public int Count => _settings.WinStreakResources.Count;

    private ItemList Row => Object.Get<ItemList>()!;

    /// <summary>Shows stars for all prizes up to this level.</summary>
    public void Show(int level) => Row.Show<Widget, (ResourceTypeEnum Prize, int Level)>(
        [.. _settings.WinStreakResources.Select((reward, place) => (reward.ResourceType, (place + 1) * _settings.WinStreakPerLevels))],
        (prize, item) =>
        {
            prize.GetInChildren<ResourceIcon>()!.Resource = item.Prize;
            prize.Find<Label>("Level").Text = $"{item.Level}";
            ((Widget)prize.Find("Star")!).Alpha = level >= item.Level ? 1 : 0; // Transparent instead of inactive, since particles need its place at once.
            var medal = prize.Find("Medal")!;
            var left = item.Level - level;
            medal.Active = left > 0;
            medal.Scale = new Vector3(left > 0 && left <= _settings.WinStreakPerLevels ? NextScale : 1);
        });

    public SceneObject StarOf(int streak) => Object.Children[streak - 1].Find("Star")!;

    protected override void Created() => Show(0);
}
