namespace Quenvell.UI;

/// <summary>A medal with what the player did for it: a dark shape before, how far he is while he is at it, then bright.</summary>
public sealed class Achievement : SceneComponent
{
    private static readonly Colour Shadow = Colour.Rgb(0x0A0626).WithAlpha(0.85f);

    [Content] private readonly Panel _medal = null!;
    [Content] private readonly Image _picture = null!;
    [Content] private readonly RingGauge _progress = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _day = null!;

    /// <param name="note">Its day, or how far he is.</param>
    /// <param name="progress">From 0 to 1, shown while he is at it.</param>
    public void Show(string name, GoalStateEnum state, string note, float progress)
    {
        Object.Get<Goal>()!.State = state;
        (_name.Text, _day.Text, _progress.Active) = (name, note, state == GoalStateEnum.Open);
        if (_progress.Active) _progress.Jump(progress);
        _picture.Tint = state == GoalStateEnum.Done ? Colour.White : Shadow;
        if (state == GoalStateEnum.Done) (_medal.Edge, _medal.Glow) = (Palette.Gold, Palette.Gold.WithAlpha(0.35f));
    }

    /// <summary>Also a sign instead of a picture.</summary>
    public void Show(string name, GoalStateEnum state, string note, float progress, string sign)
    {
        _picture.Sprite = new NamedSprite(sign);
        Show(name, state, note, progress);
    }
}
