namespace Quenvell.Game;

/// <summary>Calculates the light that the ground's regions cast on everything above them, from the colours of the ground.</summary>
internal sealed class LandLight(ShaderValues ground)
{
    private static readonly Vector3 Least = new(0.05f);

    private readonly Vector3 _home = Find(ground, "middleColour", "hotColour");
    private readonly Vector3 _calm = Find(ground, "calmMiddle", "calmHot");
    private readonly Vector3 _stormy = Find(ground, "stormMiddle", "stormHot");
    private readonly Vector3 _woven = Find(ground, "wovenMiddle", "wovenHot");

    /// <param name="p">X and Z of a place on the ground.</param>
    public Vector3 LightAt(Vector2 p)
    {
        var land = Land.At(p);
        return land.Ordinary * _home + land.Calm * _calm + land.Stormy * _stormy + land.Woven * _woven;
    }

    private static Vector3 Find(ShaderValues ground, string middle, string hot) =>
        Least + ground.Get(middle).AsVector3() * 0.22f + ground.Get(hot).AsVector3() * 0.15f;
}
