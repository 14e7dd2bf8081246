namespace Quenvell.Game;

/// <summary>Something that the player can do next, and be led to: what a mission asks for, or whatever else is worth his while.</summary>
/// <param name="Kind">Features know the places for each kind.</param>
/// <param name="Title">What he reads of it; nothing where the place speaks for itself.</param>
/// <param name="Resource">The one that it is about, if any.</param>
/// <param name="Amount">How much of it.</param>
public readonly record struct Errand(MissionTypeEnum Kind, string Title = "", ResourceTypeEnum Resource = ResourceTypeEnum.None, int Amount = 0)
{
    /// <summary>The structure that it is about, if any.</summary>
    public StructureTypeEnum Structure { get; init; }

    /// <summary>Only on such a field.</summary>
    public HotSpotFieldTypeEnum Field { get; init; }

    /// <summary>Only for a people that has no metropolis yet.</summary>
    public bool IsForMetropolis { get; init; }

    /// <summary>Who shall live on the planet that it is about, if it is for somebody.</summary>
    public CivilizationSO? Guest { get; init; }

    /// <summary>The mission that asks for it, if one does.</summary>
    public MissionIDTypeEnum Mission { get; init; }

    /// <summary>Where it is done, if whoever found the errand knows that already.</summary>
    public MissionPlace? Place { get; init; }

    /// <summary>A people shall pay the resource.</summary>
    public bool IsForPay => Kind == MissionTypeEnum.CivilizationTask && Resource != ResourceTypeEnum.None;
}
