namespace Quenvell.Game;

/// <summary>Pays or charges one resource.</summary>
public sealed class ResourceSignal
{
    public ResourceOperationTypeEnum ResourceOperationType;

    public ResourceTypeEnum ResourceType;

    public double Value;

    /// <summary>Pays this amount, or charges it if it is negative.</summary>
    public static ResourceSignal Add(ResourceTypeEnum resource, double amount) =>
        new() { ResourceOperationType = ResourceOperationTypeEnum.Add, ResourceType = resource, Value = amount };
}

/// <summary>Pays or charges several resources.</summary>
public sealed class ResourcesSignal
{
    public ResourceOperationTypeEnum ResourceOperationType;

    public Dictionary<ResourceTypeEnum, int> Resources = [];

    /// <summary>Whether a running booster leaves the amounts as they are.</summary>
    public bool IsExact;

    /// <summary>
    /// Pays these amounts, or charges them if they are negative. Amounts of 0 are left out: the player doesn't discover these resources by it, and the first
    /// amount tells whether this is an expense.
    /// </summary>
    public static ResourcesSignal Add(Dictionary<ResourceTypeEnum, int> resources) => new()
    {
        ResourceOperationType = ResourceOperationTypeEnum.Add,
        Resources = resources.Where(static pair => pair.Value != 0).ToDictionary(),
    };

    /// <summary>Pays or charges exactly these amounts, because they are given back, or already include the gain of a booster.</summary>
    public static ResourcesSignal AddExactly(Dictionary<ResourceTypeEnum, int> resources)
    {
        var signal = Add(resources);
        signal.IsExact = true;
        return signal;
    }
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
