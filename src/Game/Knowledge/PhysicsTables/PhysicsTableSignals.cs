namespace Quenvell.Game;

/// <summary>Shows a collection table or leaves it.</summary>
public sealed class PhysicsTableSceneSignal
{
    public bool State;

    public PhysicsTableTypeEnum Table;
}

/// <summary>The collection tables are no longer shown.</summary>
public sealed class PhysicsTableDestroySignal;

/// <summary>The player has discovered a resource.</summary>
public sealed class UnlockResourceSignal
{
    public ResourceTypeEnum ResourceType;
}

/// <summary>The player has a particle of the particle chart.</summary>
public sealed class UnlockBosonSignal
{
    public BosonTypeEnum BosonType;
}

/// <summary>The player has an isotope.</summary>
public sealed class UnlockIsotopeSignal
{
    public IsotopeTypeEnum IsotopeType;
}

/// <summary>The player claims an element of the periodic table.</summary>
public sealed class ClaimResourceRewardsSignal
{
    public ResourceTypeEnum ResourceType;
}

/// <summary>The player claims a group of the particle chart.</summary>
public sealed class ClaimBosonRewardsSignal
{
    public BosonCategoryEnum BosonType;
}

/// <summary>The player claims an isotope.</summary>
public sealed class ClaimIsotopeRewardsSignal
{
    public IsotopeTypeEnum IsotopeType;
}
