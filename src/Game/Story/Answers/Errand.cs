namespace Quenvell.Game;

/// <summary>Something that the player can do next and can be led to: a mission's task, or anything else that is worth doing.</summary>
/// <param name="Kind">Decides which rules find the place of the errand.</param>
/// <param name="Title">Text for the player. Empty if the place explains itself.</param>
public readonly record struct Errand(MissionTypeEnum Kind, string Title = "", ResourceTypeEnum Resource = ResourceTypeEnum.None, int Amount = 0)
{
    public StructureTypeEnum Structure { get; init; }

    /// <summary>The type of hot spot field that the errand needs, if it needs one.</summary>
    public HotSpotFieldTypeEnum Field { get; init; }

    /// <summary>Whether only a people without a metropolis counts.</summary>
    public bool IsForMetropolis { get; init; }

    /// <summary>The new people that the planet or the product is meant for, if any.</summary>
    public CivilizationSO? Guest { get; init; }

    public MissionIDTypeEnum Mission { get; init; }

    /// <summary>Whether the player does this only while their aim has to wait. If it has a title, that says so, too.</summary>
    public bool IsMeanwhile { get; init; }

    /// <summary>The place of the errand, if it was known from the start. Otherwise <see cref="ErrandPlaces"/> finds the place.</summary>
    public MissionPlace? Place { get; init; }
}
