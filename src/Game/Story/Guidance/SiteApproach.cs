namespace Quenvell.Game;

/// <summary>Finds where a guided flight stops before a building site, which takes its price as soon as the player rests there.</summary>
public sealed class SiteApproach(
    StoryMilestones milestones, StarSites stars, SitePrices prices, ResourcesMediator wallet, CameraComponentData camera, StructureSitesSO sites, SpaceSO space)
{
    /// <summary>A site that takes a larger part of what the player owns waits for their decision.</summary>
    private const double NotablePart = 0.5;

    /// <summary>Distance between the player and the middle of the site, in radii of the site: where they stop, and from where they fly on to it.</summary>
    private const float Stop = 1.3f, Beside = 3;

    /// <summary>
    /// Whether the site takes more than half of a resource. In the beginning nearly all do, so it doesn't count before space is open. A building that the
    /// mission asks for doesn't count either: the player has read its price on the quest button and wants nothing else there.
    /// </summary>
    public bool IsDear(in WayGoal goal) => milestones.IsSpaceOpen && goal is { Leave: null, Site: { } site }
        && (goal.Meanwhile is not null || stars.IsStar(site.StructureType))
        && prices.FindPayment(site).Any(cost => cost.Value > NotablePart * wallet.ReturnResourceValue(cost.Key));

    /// <summary>Whether the player only has to fly on to the site beside them.</summary>
    public bool IsBeside(WayGoal? next) => next is { Leave: null, Site: not null } goal && Find(goal) is null;

    /// <summary>Returns a place from which the player sees the site and its price. Null if they are already near.</summary>
    public Vector3? Find(in WayGoal goal)
    {
        var radius = goal.Site is { } site && sites.Sites.TryGetValue(site.StructureType, out var building) ? building.Radius : space.SiteRadius;
        var way = (camera.CameraCenterPosition + PlayerCharacterMovementSystem.FromCameraCenter - goal.Place).Flat(); // The pilot may still be arriving.
        return way.Length() > Beside * radius ? goal.Place + way.Direction() * (Stop * radius) : null;
    }
}
