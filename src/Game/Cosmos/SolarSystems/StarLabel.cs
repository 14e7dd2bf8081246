namespace Quenvell.UI;

/// <summary>
/// Shows the name of a star, its stage and the time left. A sign marks a star with a town, and is golden while the player can grant a wish there. Another one
/// marks a core that waits for the player.
/// </summary>
public sealed class StarLabel : SceneComponent
{
    /// <summary>Lifetime that is shown until the player has learned how stars live and die.</summary>
    private const double FirstLifeSeconds = 180;

    [Content] private readonly Label _starName = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly Widget _stageRow = null!;
    [Content] private readonly Label _starLifeStage = null!;
    [Content] private readonly TimerText _time = null!;
    [Content] private readonly Image _towns = null!;
    [Content] private readonly Image _core = null!;

    private StarMediator _stars = null!;
    private TimeManager _timers = null!;
    private TutorialManager _tutorials = null!;
    private WishSigns _wishes = null!;
    private (StarStateEnum State, StructureTypeEnum Remnant, bool HasTimer, bool IsHeld)? _stage;

    /// <summary>Whether the player can grant a wish there.</summary>
    public bool HasWish { get; private set; }

    /// <summary>Whether the core of the star waits for the player.</summary>
    public bool HasCore => _core.Active;

    /// <summary>Whether only the name is shown.</summary>
    public bool IsBrief { set => _starType.Active = _stageRow.Active = !value; }

    public void Init(StarMediator stars, TimeManager timers, TutorialManager tutorials, WishSigns wishes) =>
        (_stars, _timers, _tutorials, _wishes) = (stars, timers, tutorials, wishes);

    /// <summary>Must be called before another star is shown.</summary>
    public void Forget() => _stage = null;

    public void Show(StarData star)
    {
        HasWish = _wishes.IsAt(star.StarUID);
        _towns.Active = _wishes.HasTown(star.StarUID);
        _core.Active = star.CurrentStarState == StarStateEnum.StarCore;
        _towns.Tint = HasWish ? Palette.Gold : Palette.Muted;
        var timer = star.CurrentStarState == StarStateEnum.Build ? CompletedActionTypeEnum.StarBuild : CompletedActionTypeEnum.StarMaxLife;
        var hasTimer = star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life && _timers.HasTimer(star.StarUID, timer);
        var isHeld = star.CurrentStarState == StarStateEnum.Life && !_tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial);
        var stage = (star.CurrentStarState, star.SupernovaRemnantType, hasTimer, isHeld);
        if (stage == _stage) return;
        _stage = stage;
        _starName.Text = _stars.GetStarName(star.NameIndex);
        _starType.Text = StarTexts.ShortName(star.StarType);
        var text = star.CurrentStarState == StarStateEnum.Life && !hasTimer ? "Collect" : StarTexts.Stage(star);
        _starLifeStage.Text = $"{(star.SupernovaRemnantType == StructureTypeEnum.None ? "State: " : "")}<color=green>{text}</color>";
        _time.Object.Active = hasTimer;
        if (isHeld) _time.Show(static () => FirstLifeSeconds);
        else _time.Show(star.StarUID, timer);
    }
}
