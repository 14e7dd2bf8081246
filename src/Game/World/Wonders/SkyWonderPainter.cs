namespace Quenvell.Game;

/// <summary>Draws the wonders in space. Each is one large cloud of gas with its own shape.</summary>
public sealed class SkyWonderPainter(RenderAssets assets)
{
    private readonly Dictionary<WonderKindEnum, Material> _materials = new[]
    {
        WonderKindEnum.Eye, WonderKindEnum.Butterfly, WonderKindEnum.Heart, WonderKindEnum.Ring, WonderKindEnum.Medusa, WonderKindEnum.Lace,
    }.ToDictionary(static kind => kind, kind => assets.Material($"Wonders/Sky/{kind}"));

    public void Draw(Frame frame, in DrawnWonder wonder)
    {
        if (frame.View.Sees(wonder.Place, wonder.Size))
        {
            frame.Add(
                _materials[wonder.Kind],
                Instance.Sprite(wonder.Place, wonder.Size, wonder.Colour, wonder.Shown, 0, new Vector4(wonder.Light, wonder.Awake)));
        }
    }
}
