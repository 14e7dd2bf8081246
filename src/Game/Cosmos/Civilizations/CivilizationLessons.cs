namespace Quenvell.Game;

/// <summary>Explains to the player what a town is good for, once its people have celebrated their arrival.</summary>
internal sealed class CivilizationLessons(SpaceMediator space, CivilizationMediator civilizations, Celebrations celebrations) : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due)
    {
        if (space.GetCurrentSolarSystem() is not { } star) return;
        if (civilizations.GetDataFromSave().Exists(people => people.ParentUID == star && !celebrations.IsWorthSeeing(people.UID)))
            due.Add(TutorialTypeEnum.CivilizationDetailsTutorial);
    }
}
