namespace Quenvell.Game;

/// <summary>Calculates the light that the ground's regions cast on everything above them, from the colours of the ground.</summary>
internal sealed class GroundLands(ShaderValues ground)
{
    private static readonly Vector3 Least = new(0.05f);

    private readonly Vector3 _home = Find(ground, "middleColour", "hotColour");
    private readonly Vector3 _calm = Find(ground, "calmMiddle", "calmHot");
    private readonly Vector3 _storm = Find(ground, "stormMiddle", "stormHot");
    private readonly Vector3 _woven = Find(ground, "wovenMiddle", "wovenHot");

    /// <param name="p">X and Z of a place on the ground.</param>
    public Vector3 LightAt(Vector2 p)
    {
        var shares = Lands.SharesAt(p);
        return _home + (_calm - _home) * shares.X + (_storm - _home) * shares.Y + (_woven - _home) * shares.Z;
    }

    private static Vector3 Find(ShaderValues ground, string middle, string hot) =>
        Least + ground.Get(middle).AsVector3() * 0.22f + ground.Get(hot).AsVector3() * 0.15f;
}
