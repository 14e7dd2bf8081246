/*
 * Answers questions about the player's next step, such as where to go, what to save for and what
 * to say, with constant results. Most searches return null and most texts are empty, so callers
 * have to treat both as nothing to show. The classes keep no changing state, so neither the order
 * nor the number of calls matters. Only SpareResources.Count asks another object, the wallet.
 */
#pragma warning disable CA1822
namespace Quenvell.Game;

/// <summary>
/// The members agree with each other: there is no goal, so nothing is reached, signed, priced or
/// taken, and no place is led to. SetOut has an empty body, so calling it changes none of this.
/// </summary>
public sealed class GuidedWay
{
    internal const float SecondsToTurn = 0.6f;
    public WayGoal? Goal => null;
    public bool IsReached => false;
    public bool IsSigned => false;
    public bool IsPriced => false;
    public (string Title, Box Place) Told => ("", default);
    public bool IsTaken => false;
    public bool LeadsTo(Vector3 place) => false;
    public void SetOut(bool followsIt) { }
}

public sealed class Savings
{
    public double Of(ResourceTypeEnum resource) => 0;
    public string GoalOf(ResourceTypeEnum resource) => "";
}

/// <summary>
/// Count returns the whole amount in the wallet and holds nothing back, in line with Savings.Of,
/// which is 0 for each resource. IsExceededBy is false whatever the cost, even if it is above the
/// amount that Count returns.
/// </summary>
public sealed class SpareResources(ResourcesMediator wallet)
{
    public double Count(ResourceTypeEnum resource) => wallet.ReturnResourceValue(resource);
    public bool IsExceededBy(ResourceTypeEnum resource, int cost) => false;
    public string TellSaved(Dictionary<ResourceTypeEnum, int> price, params ReadOnlySpan<MissionTypeEnum> purposes) => "";
}

public sealed class ErrandTexts
{
    public string TellAwaited(StoryStepSO step) => "";
    public string TellCondition(StoryStepSO step) => "";
}

public sealed class MissionGuide
{
    public MissionData? FindNext() => null;
    public bool CanLeadTo(MissionSO mission) => false;
    public bool WaitsInEpochs(MissionData data) => false;
}

public sealed class ErrandPlaces
{
    public MissionPlace? Find(MissionSO mission) => null;
}

public sealed class UsefulWork
{
    public BlueprintSO? FindFor(BlueprintMachine machine) => null;
}

public sealed class SpaceGoals
{
    /// <summary>
    /// The kinds can be left out or listed in any number; the result is null in each case.
    /// </summary>
    public WayGoal? FindSite(params SpaceGoalEnum[] kinds) => null;
    public static bool IsAt(in WayGoal goal, Vector3 place) => false;
}

public sealed class WantedProduct
{
    public (ResourceTypeEnum Resource, int Missing)? Find() => null;
}

public sealed class NextWork
{
    public (Errand Errand, MissionPlace Place)? Find() => null;
}

public sealed class BorderAdvice
{
    public (string Text, Action? Way)? Find() => null;
}

public sealed class FieldMission
{
    /// <summary>
    /// Both flags ignore the field: Helper is true and Upgrade is false for each one.
    /// </summary>
    public (bool Helper, bool Upgrade) FindAt(HotSpotData field) => (true, false);
    public bool IsForGraviton(HotSpotData field) => false;
}

public sealed class Destination
{
    public MissionPlace? Place => null;
}

public sealed class SpaceGoalFinder
{
    /// <summary>
    /// The core isn't examined, so a RegionCore is never reported here.
    /// </summary>
    public SpaceGoalEnum KindOf(StarData core) => SpaceGoalEnum.StarCore;
}

public sealed class MachinePlaces
{
    public (StructureTypeEnum, BlueprintSO)? FindStep(ResourceTypeEnum resource, int missing) => null;
}

public sealed class MissionChoice
{
    public bool IsDue => false;
}

public sealed class GuideAdvice
{
    public string Tell() => "";
    public string TellPastimes() => "";
    public void SetOut() { }
}

public sealed class Pastimes
{
    public string TellIdle() => "";
}

public sealed class GuideDirections
{
    internal Action? FindWay(GuideTopic topic) => null;
    internal string TellPlace(GuideTopic topic) => "";
    internal string TellOpening(GuideTopic topic) => "";
    internal string TellOpening(StructureTypeEnum building) => "";
    internal string TellOpening(LayerTypeEnum layer, ResourceTypeEnum resource) => "";
    /// <summary>
    /// Unlike the other texts of this class this one isn't empty, so a sentence built around it
    /// still has a word for the direction.
    /// </summary>
    internal static string TellWay(Vector3 way, string here) => "there";
}

public sealed class GuestErrands
{
    public bool IsForKnown(PlanetData planet) => false;
}

public sealed class FieldPurchases
{
    public MissionPlace? FindFree(StructureTypeEnum structure) => null;
    public MissionPlace? FindToAutomate(ResourceTypeEnum resource) => null;
}

public sealed class FieldPlaces
{
    public MissionPlace? FindSource(ResourceTypeEnum resource, int missing) => null;
}
