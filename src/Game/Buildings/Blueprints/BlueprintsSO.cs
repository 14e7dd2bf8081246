namespace Quenvell.Data;

/// <summary>The recipe of an isotope or a compound.</summary>
public sealed class BlueprintSO : IConfigurationAsset
{
    public BlueprintTypeEnum Type { get; set; }

    public string DisplayName { get; set; } = "";

    /// <summary>Seconds that a machine takes for one portion.</summary>
    public double Time { get; set; }

    /// <summary>Duration of the research in seconds.</summary>
    public int ResearchTime { get; set; }

    /// <summary>The price of one portion.</summary>
    public Dictionary<ResourceTypeEnum, int> Requirements { get; set; } = [];

    /// <summary>The products of one portion.</summary>
    public Dictionary<ResourceTypeEnum, int> Products { get; set; } = [];

    /// <summary>The first product. Its icon represents the recipe.</summary>
    public ResourceTypeEnum MainProduct => field == ResourceTypeEnum.None ? field = Products.Keys.First() : field;

    /// <summary>The collider makes isotopes, the mixer everything else.</summary>
    public bool IsIsotope => (int)Type < 1000;

    public Dictionary<ResourceTypeEnum, int> CostOf(int portions) =>
        CollectionUtils.MultiplyDictionaryValues(new Dictionary<ResourceTypeEnum, int>(Requirements), portions);

    public Dictionary<ResourceTypeEnum, int> ProductsOf(int portions) =>
        CollectionUtils.MultiplyDictionaryValues(new Dictionary<ResourceTypeEnum, int>(Products), portions);
}

/// <summary>All recipes, in the order in which the research station lists them.</summary>
public sealed class BlueprintsSO : IConfigurationAsset
{
    public List<BlueprintSO> Blueprints { get; set; } = [];
}
