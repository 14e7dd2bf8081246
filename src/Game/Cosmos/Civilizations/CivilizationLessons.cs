namespace Quenvell.Game;

/// <summary>Tells the player what his first neighbours are good for, once they have celebrated.</summary>
internal sealed class CivilizationLessons(SpaceMediator space, CivilizationMediator civilizations, Celebrations celebrations) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (space.GetCurrentSolarSystem() is not { } star) return;
        if (civilizations.GetDataFromSave().Exists(people => people.ParentUID == star && !celebrations.IsHousewarming(people.UID)))
            due.Add(TutorialTypeEnum.CivilizationDetailsTutorial);
    }
}
