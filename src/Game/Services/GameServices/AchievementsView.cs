namespace Quenvell.UI;

/// <summary>Shows the achievements over everything else, one for each quest.</summary>
public sealed class AchievementsView : SceneComponent
{
    [Content] private readonly Widget _frame = null!;
    [Content] private readonly SceneObject _list = null!;
    [Content] private readonly Button _closeButton = null!;

    [Service] private readonly QuestManager _quests = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly TimeProvider _clock = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public void Show(IReadOnlyDictionary<AchievementsTypeEnum, DateTimeOffset> achieved)
    {
        for (var i = 0; i < _list.Children.Count; i++)
        {
            var name = _quests.GetQuestSO((QuestTypeEnum)(i + 1))?.QuestTitle ?? "";
            var day = achieved.TryGetValue((AchievementsTypeEnum)(i + 1), out var time) ? _clock.TellDay(time) : "";
            _list.Children[i].Get<Achievement>()!.Show(name, day);
        }
    }

    protected override void Created()
    {
        _closeButton.Clicked += Object.Destroy;
        _signalBus.Subscribe<CloseAllWindowsSignal>(Object.Destroy, Object.Lifetime);
        _holds.Take(this, PlayerHoldEnum.Input, Object.Lifetime);
    }

    /// <summary>Shrinks the frame on a small screen, so that its button can be reached.</summary>
    protected override void LateUpdated()
    {
        if (_frame.Canvas?.Area.Size is { X: > 0 } screen)
            _frame.Scale = new Vector3(MathF.Min(1, MathF.Min(screen.X / _frame.Area.Width, screen.Y / _frame.Area.Height)));
    }
}
