namespace Quenvell.Game;

/// <summary>Shows a collection table or leaves it.</summary>
public sealed class PhysicsTableSceneSignal
{
    public bool State;

    public PhysicsTableTypeEnum Table;
}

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

public sealed class ClaimIsotopeRewardsSignal
{
    public IsotopeTypeEnum IsotopeType;
}

public sealed class PhysicsTableSwipeSignal
{
    /// <summary>Pixels to the right and upwards.</summary>
    public Vector2 Delta;
}

/// <summary>The player has clicked a point of the screen.</summary>
public sealed class PhysicsTableTapSignal
{
    public Vector2 Value;
}

/// <summary>The player wants to know what lies at a place of the table.</summary>
public sealed class OpenElementInfoSignal
{
    public Vector2 Place;
}

/// <summary>A find is being revealed (false) or was revealed (true). The player can't leave during the reveal.</summary>
public sealed class RevealParticleInPhysicsTableStateSignal
{
    public bool State;
}

public sealed class MendeleevElementDetailsWindowSignal() : WindowSignal(WindowTypeEnum.MendeleevElementDetailsWindow)
{
    public ResourceTypeEnum ResourceType;
}

public sealed class IsotopeElementDetailsWindowSignal() : WindowSignal(WindowTypeEnum.IsotopeElementDetailsWindow)
{
    public required IsotopeDetailsSO Element;

    public IsotopeTypeEnum IsotopeType;
}

public sealed class BosonElementDetailsWindowSignal() : WindowSignal(WindowTypeEnum.BosonElementDetailsWindow)
{
    public required BosonConfigurationSO Element;
}

/// <summary>An element was claimed and paid, so the table shows the next find.</summary>
public sealed class MendeleevClaimSignal
{
    public ResourceTypeEnum ResourceType;
}

/// <summary>An isotope was claimed and paid.</summary>
public sealed class IsotopeClaimSignal
{
    public IsotopeTypeEnum IsotopeType;
}

/// <summary>A group of particles was claimed and paid.</summary>
public sealed class BosonClaimSignal
{
    public BosonCategoryEnum BosonCategory;
}

/// <summary>The player has paid for claiming all elements that wait; their rewards fly out of the widget.</summary>
public sealed class MendeleevClaimAllSignal
{
    public required Widget EmitterRect;
}

/// <summary>The player has paid for claiming all isotopes that wait; their rewards fly out of the widget.</summary>
public sealed class IsotopeClaimAllSignal
{
    public required Widget EmitterRect;
}

/// <summary>The player has paid for claiming all particles that wait; their rewards fly out of the widget.</summary>
public sealed class BosonClaimAllSignal
{
    public required Widget EmitterRect;
}
