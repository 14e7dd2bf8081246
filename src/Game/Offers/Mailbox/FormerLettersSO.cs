namespace Quenvell.Data;

/// <summary>Letters from the peoples and the guide, which earlier versions of the game brought. Players who still have an unclaimed gift in one get it.</summary>
public sealed class FormerLettersSO
{
    /// <summary>The gifts, by the id of the letter.</summary>
    public Dictionary<string, Dictionary<ResourceTypeEnum, double>> Gifts { get; set; } = [];
}
