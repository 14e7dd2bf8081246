namespace Quenvell.UI;

/// <summary>
/// The medal of an achievement. It is dark at first, then shows the progress, and is bright once achieved. Pressing it during the progress opens the quests.
/// </summary>
public sealed class Achievement : WidgetComponent<Button>
{
    private const double SecondsToSwell = 0.5;

    private static readonly Colour Shadow = Colour.Rgb(0x3A2F6E);

    [Content] private readonly Panel _medal = null!;
    [Content] private readonly Image _picture = null!;
    [Content] private readonly RingGauge _progress = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _deed = null!;
    [Content] private readonly Label _day = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Tweens _tweens = null!;

    /// <param name="note">The day of the achievement, or the progress in words.</param>
    /// <param name="progress">Progress from 0 to 1. It is shown only in the open state.</param>
    public void Show(string name, GoalStateEnum state, string note, float progress)
    {
        Object.Get<Goal>()!.State = state;
        _name.Text = name;
        _day.Text = note;
        _progress.Active = state == GoalStateEnum.Open;
        _deed.Active = state == GoalStateEnum.Done;
        if (_progress.Active) _progress.Jump(progress);
        _picture.Tint = state == GoalStateEnum.Done ? Colour.White : Shadow;
        if (state == GoalStateEnum.Done)
        {
            _medal.Edge = Palette.Gold;
            _medal.Glow = Palette.Gold.WithAlpha(0.35f);
            _day.Colour = Palette.Gold;
        }
    }

    protected override void Created() => Widget.Clicked += Answer;

    private void Answer()
    {
        switch (Object.Get<Goal>()!.State)
        {
            case GoalStateEnum.Done:
                _tweens.Value(0.8f, 1, SecondsToSwell, size => _medal.Scale = new Vector3(size), WhileEnabled).Eased(Ease.BackOut);
                break;
            case GoalStateEnum.Open:
                _signalBus.Fire<CloseAllWindowsSignal>();
                _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.QuestWindow));
                break;
        }
    }
}
