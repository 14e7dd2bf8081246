/*
 * Writes a star's name, type and stage, with a countdown while it forms or lives. Show boils the
 * star's state down to a small key and rewrites the texts only when that key differs from the last
 * one. The key holds no star id, so two stars in the same state look alike to it until Forget
 * clears it.
 */
namespace Quenvell.UI;

/// <summary>Shows the name of a star, its stage and the time left.</summary>
public sealed class StarLabel : SceneComponent
{
    /// <summary>Lifetime that is shown until the player has learned how stars live and die.</summary>
    private const double FirstLifeSeconds = 180;

    [Content] private readonly Label _starName = null!;
    [Content] private readonly Label _starType = null!;
    [Content] private readonly Label _starLifeStage = null!;
    [Content] private readonly TimerText _time = null!;

    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly TimeManager _timers = null!;
    [Service] private readonly TutorialManager _tutorials = null!;

    private (StarStateEnum State, StructureTypeEnum Remnant, bool HasTimer, bool IsHeld)? _stage;

    /// <summary>Must be called before another star is shown.</summary>
    public void Forget() => _stage = null;

    public void Show(StarData star)
    {
        // States other than Build also pick the lifetime timer here, but hasTimer stays false for
        // them unless the star is in Life.
        var timer = star.CurrentStarState == StarStateEnum.Build ? CompletedActionTypeEnum.StarBuild : CompletedActionTypeEnum.StarMaxLife;
        var hasTimer = star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life && _timers.HasTimer(star.StarUID, timer);
        // Until the tutorial is done, a living star shows a constant 180 seconds instead of its
        // running timer.
        var isHeld = star.CurrentStarState == StarStateEnum.Life && !_tutorials.IsTutorialDone(TutorialTypeEnum.StarLifeTutorial);
        var stage = (star.CurrentStarState, star.SupernovaRemnantType, hasTimer, isHeld);
        if (stage == _stage) return;
        _stage = stage;
        _starName.Text = _stars.GetStarName(star.NameIndex);
        _starType.Text = StarTexts.ShortName(star.StarType);
        // A living star without a running lifetime timer reads "Collect" in place of its stage.
        var text = star.CurrentStarState == StarStateEnum.Life && !hasTimer ? "Collect" : StarTexts.Stage(star);
        var kind = star.SupernovaRemnantType == StructureTypeEnum.None ? "State: " : "";
        _starLifeStage.Text = $"{kind}<color=green>{text}</color>";
        _time.Object.Active = hasTimer;
        if (isHeld) _time.Show(static () => FirstLifeSeconds);
        else _time.Show(star.StarUID, timer);
    }
}
