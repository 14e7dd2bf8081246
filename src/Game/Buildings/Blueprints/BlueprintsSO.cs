namespace Quenvell.Data;

/// <summary>The recipe of an isotope or a compound.</summary>
public sealed class BlueprintSO : IConfigurationAsset
{
    public BlueprintTypeEnum Type { get; set; }

    /// <summary>What the player reads.</summary>
    public string DisplayName { get; set; } = "";

    /// <summary>Seconds in which a machine makes one portion.</summary>
    public double Time { get; set; }

    /// <summary>Seconds in which the recipe is found out.</summary>
    public int ResearchTime { get; set; }

    /// <summary>What one portion takes.</summary>
    public Dictionary<ResourceTypeEnum, int> Requirements { get; set; } = [];

    /// <summary>What one portion brings.</summary>
    public Dictionary<ResourceTypeEnum, int> Products { get; set; } = [];

    /// <summary>Whose icon stands for it.</summary>
    public ResourceTypeEnum MainProduct => field == ResourceTypeEnum.None ? field = Products.Keys.First() : field;

    /// <summary>The collider makes isotopes, the mixer everything else.</summary>
    public bool IsIsotope => (int)Type < 1000;

    /// <summary>What so many portions take.</summary>
    public Dictionary<ResourceTypeEnum, int> CostOf(int portions) =>
        CollectionUtils.MultiplyDictionaryValues(new Dictionary<ResourceTypeEnum, int>(Requirements), portions);

    /// <summary>What they bring.</summary>
    public Dictionary<ResourceTypeEnum, int> ProductsOf(int portions) =>
        CollectionUtils.MultiplyDictionaryValues(new Dictionary<ResourceTypeEnum, int>(Products), portions);
}

/// <summary>All recipes, in the order in which they are researched.</summary>
public sealed class BlueprintsSO : IConfigurationAsset
{
    public List<BlueprintSO> Blueprints { get; set; } = [];
}
