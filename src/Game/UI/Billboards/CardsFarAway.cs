namespace Quenvell.UI;

/// <summary>Decides whether the cards of a sector are hidden. From far away they would cover whole regions, and the names of the stars say enough.</summary>
public sealed class CardsFarAway(SpaceMediator space, CameraManager camera, TutorialManager tutorials)
{
    /// <summary>Lessons may point at anything on a card, so cards are visible meanwhile.</summary>
    public bool AreHidden => space.IsOverSector && camera.IsFarAway && !tutorials.IsTutorialStarted;
}
