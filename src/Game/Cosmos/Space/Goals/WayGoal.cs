namespace Quenvell.Game;

/// <summary>Something that the player may want to fly to.</summary>
/// <param name="Name">What it is.</param>
/// <param name="Sign">What he sees.</param>
/// <param name="Place">Where it is.</param>
/// <param name="Leave">Takes him out of the view that is shown. Without it he flies.</param>
/// <param name="IsShown">The place can be seen in this view.</param>
/// <param name="Radius">Of what is there, if it is so large that a sign would hide it.</param>
/// <param name="Whose">The star's name, where the player has read of it, or that of the planet that he should build.</param>
/// <param name="Kind">Of what waits in space.</param>
/// <param name="NeedsRoom">He flies there for something that doesn't drift everywhere, and takes it home.</param>
/// <param name="IsStop">He only unloads or is healed there, before he can do what he is after.</param>
public readonly record struct WayGoal(
    string Name, string Sign, Vector3 Place, Action? Leave = null, bool IsShown = true, float Radius = 0, string Whose = "",
    SpaceGoalEnum Kind = SpaceGoalEnum.None, bool NeedsRoom = false, bool IsStop = false)
{
    /// <summary>It waits in this layer, to which the way leads first.</summary>
    public LayerTypeEnum? NextLayer { get; init; }

    /// <summary>The planet where it waits, though the player may still see its star from outside.</summary>
    public PlanetData? Planet { get; init; }

    /// <summary>The star at whose remnant it waits, inside its system.</summary>
    public StarData? Star { get; init; }

    /// <summary>The people there has built a metropolis.</summary>
    public bool HasMetropolis { get; init; }

    /// <summary>Where he stops, if not right there.</summary>
    public Vector3? Rest { get; init; }

    /// <summary>What he goes there for, as the quest button says it. The name also says by which way.</summary>
    public string Purpose { get; init; } = "";

    /// <summary>Who travels from here to the next layer comes nearer to it.</summary>
    public bool LeadsThrough(LayerTypeEnum next, LayerTypeEnum here) => NextLayer is { } layer && Math.Sign(layer - here) == Math.Sign(next - here);

    /// <summary>What he reads.</summary>
    public string Text => Whose.Length == 0 ? Name : $"{Name}: {Whose}";
}
