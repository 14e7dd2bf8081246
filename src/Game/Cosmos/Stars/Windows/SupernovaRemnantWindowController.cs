/*
 * Passes the star's UID from the opening signal to the three options, and starts the black hole
 * lesson when it is due. Open has to run before Enabled, because Enabled hands the stored UID to
 * each option.
 */
namespace Quenvell.UI;

/// <summary>Lets the player decide what becomes of a star's core.</summary>
public sealed class SupernovaRemnantWindowController : SceneComponent, IOpenedBy<SupernovaRemnantWindowSignal>
{
    [Content] private readonly SupernovaRemnantOption _dwarf = null!;
    [Content] private readonly SupernovaRemnantOption _star = null!;
    [Content] private readonly SupernovaRemnantOption _blackHole = null!;

    [Service] private readonly SupernovaRemnants _remnants = null!;
    [Service] private readonly TutorialManager _tutorials = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private string _uid = "";

    public void Open(SupernovaRemnantWindowSignal signal) => _uid = signal.UID;

    protected override void Enabled()
    {
        foreach (var option in (SupernovaRemnantOption[])[_dwarf, _star, _blackHole]) option.Show(_uid);
    }

    /// <summary>Starts the lesson about black holes once the guide has finished everything else.</summary>
    protected override void Updated()
    {
        // Checked on each update, because another lesson may still be running when the window
        // opens. The condition stops holding once a lesson counts as started or this one as done,
        // and stars that aren't offered a black hole don't trigger it.
        if (!_tutorials.IsTutorialStarted && _tutorials.IsTutorialDone(TutorialTypeEnum.StarCoreTutorial)
            && !_tutorials.IsTutorialDone(TutorialTypeEnum.SupernovaRemnantBlackHoleTutorial) && _remnants.IsOffered(_uid, StructureTypeEnum.BlackHole))
        {
            _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.SupernovaRemnantBlackHoleTutorial));
        }
    }
}
