using System.Globalization;

namespace Quenvell.UI;

/// <summary>A medal with what its quest was about: a dark shape before, how far the player is while he is at it, then bright and with its day.</summary>
public sealed class Achievement : SceneComponent
{
    private static readonly Colour Shadow = Colour.Rgb(0x0A0626).WithAlpha(0.85f);

    [Content] private readonly Panel _medal = null!;
    [Content] private readonly Image _picture = null!;
    [Content] private readonly RingGauge _progress = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _day = null!;

    private TimeProvider _clock = null!;

    public void Init(TimeProvider clock) => _clock = clock;

    /// <param name="title">Of its quest.</param>
    /// <param name="achieved">Null until then.</param>
    /// <param name="open">The quest, while the player is at it.</param>
    public void Show(string title, DateTimeOffset? achieved, QuestData? open)
    {
        Object.Get<Goal>()!.State = achieved is not null ? GoalStateEnum.Done : open is not null ? GoalStateEnum.Open : GoalStateEnum.Locked;
        _name.Text = title;
        _picture.Tint = achieved is null ? Shadow : Colour.White;
        _progress.Active = open is not null;
        if (achieved is { } time)
        {
            (_medal.Edge, _medal.Glow) = (Palette.Gold, Palette.Gold.WithAlpha(0.35f));
            _day.Text = TimeZoneInfo.ConvertTime(time, _clock.LocalTimeZone).ToString("d MMM yyyy", CultureInfo.InvariantCulture);
        }
        else if (open is not null)
        {
            var (done, all) = (open.MissionDataList.Count(static mission => mission.IsCompleted), open.MissionDataList.Count);
            _progress.Jump(done / (float)all);
            _day.Text = $"{done} of {all} missions";
        }
        else
        {
            _day.Text = "Still to come";
        }
    }
}
