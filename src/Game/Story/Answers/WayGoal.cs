namespace Quenvell.Game;

/// <summary>A place to which the player may want to fly.</summary>
/// <param name="Sign">Name of the sprite.</param>
/// <param name="Leave">Takes the player out of the current view. If null, they fly to the place.</param>
/// <param name="IsShown">Whether the place is visible in the current view.</param>
/// <param name="Radius">Radius of the thing there, if it is so large that a sign would cover it.</param>
/// <param name="Whose">Name of the star, of the people, or of the planet that the player should build.</param>
/// <param name="NeedsRoom">Whether the player gathers something there that isn't found everywhere, and takes it home.</param>
/// <param name="IsStop">Whether the player only unloads or is healed there on the way to something else.</param>
public readonly record struct WayGoal(
    string Name, string Sign, Vector3 Place, Action? Leave = null, bool IsShown = true, float Radius = 0, string Whose = "",
    SpaceGoalEnum Kind = SpaceGoalEnum.None, bool NeedsRoom = false, bool IsStop = false)
{
    /// <summary>The layer of the goal, if the player must travel there first.</summary>
    public LayerTypeEnum? NextLayer { get; init; }

    /// <summary>The planet of the goal, even if the player only sees its star from outside.</summary>
    public PlanetData? Planet { get; init; }

    /// <summary>The star of the goal, if the goal is its core.</summary>
    public StarData? Star { get; init; }

    /// <inheritdoc cref="MissionPlace.Site"/>
    public StructureData? Site { get; init; }

    /// <summary>Whether the player chooses between several such sites, whose stars differ only in their looks.</summary>
    public bool IsChoice { get; init; }

    /// <summary>Whether the player has to catch it, so that it isn't enough to be near.</summary>
    public bool IsCaught { get; init; }

    /// <inheritdoc cref="MissionPlace.IsGathered"/>
    public bool IsGathered { get; init; }

    /// <summary>Whether the player flies there to see something happen soon.</summary>
    public bool IsAwaited { get; init; }

    /// <summary>The town whose wishes the player can grant there.</summary>
    public CivilizationData? Town { get; init; }

    /// <summary>Where the player stops, if not at the place itself.</summary>
    public Vector3? Rest { get; init; }

    /// <summary>What the player must do there, if the name of the goal doesn't say it.</summary>
    public string Task { get; init; } = "";

    /// <summary>Title of the mission that a journey to another layer serves, if the name of the journey doesn't tell the reason.</summary>
    public string Mission { get; init; } = "";

    /// <summary>
    /// Text such as "Meanwhile, a better graviton" if the player only goes there while their mission has to wait. Empty if the button there says enough. Null
    /// if the goal is for the mission.
    /// </summary>
    public string? Meanwhile { get; init; }

    public bool IsInSight(in CameraView view) => IsShown && view.Sees(Place, 0);

    /// <summary>Whether a journey to the next layer brings the player closer to the goal.</summary>
    public bool LeadsThrough(LayerTypeEnum next, LayerTypeEnum here) => NextLayer is { } layer && Math.Sign(layer - here) == Math.Sign(next - here);

    /// <summary>Text of the signpost. It can stand far from the quest button, so it also tells the reason for a journey.</summary>
    public string SignText => Mission.Length == 0 ? Text : $"{Mission}: {StringUtils.Uncapitalize(Name)}";

    /// <summary>Text where the player also sees their mission.</summary>
    public string Text => (Task.Length > 0 ? Task : Whose) is { Length: > 0 } detail ? $"{Name}: {detail}" : Name;
}
