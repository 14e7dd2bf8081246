namespace Quenvell.Game;

public sealed class BlackHoleMediator(Lazy<BlackHoleManager> blackHoles)
{
    /// <summary>Returns the list itself, not a copy.</summary>
    public List<BlackHoleData> GetDataFromSave() => blackHoles.Value.GetDataFromSave();

    public BlackHoleData? GetDataFromSave(string uid) => blackHoles.Value.GetDataFromSave(uid);

    /// <summary>In a solar system, returns the black hole that its star circles. Otherwise returns the black hole that the player is near, or null.</summary>
    public BlackHoleData? GetCurrentBlackHole() => blackHoles.Value.GetCurrentBlackHole();
}
