namespace Quenvell.UI;

/// <summary>The groups of resources. They decide where a resource is listed, and how it is discovered and boosted.</summary>
public enum ResourceGroupTypeEnum
{
    None = 0,
    Hadrons = 1,
    Elements = 2,
    Isotopes = 3,
    Specials = 4,
    Compounds = 5,
}
