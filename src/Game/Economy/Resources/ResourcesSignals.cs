namespace Quenvell.Game;

/// <summary>Pays or charges one resource.</summary>
public sealed class ResourceSignal
{
    public ResourceOperationTypeEnum ResourceOperationType;

    public ResourceTypeEnum ResourceType;

    public double Value;

    /// <inheritdoc cref="ResourcesSignal.IsExact"/>
    public bool IsExact;

    /// <summary>Pays this amount, or charges it if it is negative.</summary>
    public static ResourceSignal Add(ResourceTypeEnum resource, double amount) =>
        new() { ResourceOperationType = ResourceOperationTypeEnum.Add, ResourceType = resource, Value = amount };

    /// <summary>Pays exactly this amount, for example as a reward or a gift.</summary>
    public static ResourceSignal AddExactly(ResourceTypeEnum resource, double amount) =>
        new() { ResourceOperationType = ResourceOperationTypeEnum.Add, ResourceType = resource, Value = amount, IsExact = true };
}

/// <summary>Pays or charges several resources.</summary>
public sealed class ResourcesSignal
{
    public ResourceOperationTypeEnum ResourceOperationType;

    public Dictionary<ResourceTypeEnum, int> Resources = [];

    /// <summary>Whether a running booster leaves the amounts as they are.</summary>
    public bool IsExact;

    /// <inheritdoc cref="ResourceSignal.Add"/>
    public static ResourcesSignal Add(Dictionary<ResourceTypeEnum, int> resources) =>
        new() { ResourceOperationType = ResourceOperationTypeEnum.Add, Resources = resources };

    /// <summary>
    /// Pays or charges exactly these amounts, because they are a reward or a gift, or already include the gain of a booster. Amounts of 0 are left out: the
    /// player doesn't discover these resources by it, and the first amount tells whether this is an expense.
    /// </summary>
    public static ResourcesSignal AddExactly(IReadOnlyDictionary<ResourceTypeEnum, int> resources) => new()
    {
        ResourceOperationType = ResourceOperationTypeEnum.Add,
        Resources = resources.Where(static pair => pair.Value != 0).ToDictionary(),
        IsExact = true,
    };
}

/// <summary>Gives a resource that no booster multiplies.</summary>
public sealed class BonusResourceSignal
{
    public ResourceTypeEnum ResourceType;

    public double Value;

    public bool IsForceSave;
}

/// <summary>Gives resources that no booster multiplies.</summary>
public sealed class BonusResourcesSignal
{
    public Dictionary<ResourceTypeEnum, double> Resources = [];

    public bool IsForceSave;
}

/// <summary>Raised once in a tick for each balance that has changed, after all changes are booked.</summary>
public sealed class UpdateResourceViewsSignal
{
    public ResourceTypeEnum ResourceType;

    public double ResourceValue;
}

/// <summary>Opens the window that tells where a resource comes from.</summary>
public sealed class ResourceDetailsWindowSignal() : WindowSignal(WindowTypeEnum.ResourceDetailsWindow)
{
    public ResourceTypeEnum ResourceType;

    public double MissingResource;
}
