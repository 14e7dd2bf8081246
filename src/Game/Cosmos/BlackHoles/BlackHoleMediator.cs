namespace Quenvell.Game;

/// <summary>What others may ask about black holes.</summary>
public sealed class BlackHoleMediator(Lazy<BlackHoleManager> blackHoles)
{
    /// <summary>The live list.</summary>
    public List<BlackHoleData> GetDataFromSave() => blackHoles.Value.GetDataFromSave();

    public BlackHoleData? GetDataFromSave(string uid) => blackHoles.Value.GetDataFromSave(uid);

    /// <summary>The one that the player is at.</summary>
    public BlackHoleData? GetCurrentBlackHole() => blackHoles.Value.GetCurrentBlackHole();
}
