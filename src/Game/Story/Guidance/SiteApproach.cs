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
    /// Whether the player is led to the site only while their mission has to wait. They then land there themselves if they want to build. In the beginning they
    /// need all buildings, so nothing is optional before space is open.
    /// </summary>
    public bool IsOptional(in WayGoal goal) => milestones.IsSpaceOpen && goal is { Leave: null, Site: not null, Meanwhile: not null };

    /// <summary>
    /// Whether the player decides beside the site: if it is optional, or a star that takes more than half of a resource. They have read the price of a building
    /// that the mission asks for on the quest button, and want nothing else there.
    /// </summary>
    public bool NeedsDecision(in WayGoal goal) => IsOptional(goal)
        || (milestones.IsSpaceOpen && goal is { Leave: null, Site: { } site } && stars.IsStar(site.StructureType)
            && prices.FindPayment(site).Any(cost => cost.Value > NotablePart * wallet.ReturnResourceValue(cost.Key)));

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
