/*
 * Show prepares the counter for one size with all lights dimmed. Light then brightens one light
 * for each found tile, with a pulse and particles, and pulses the whole counter at the last one.
 */
namespace Quenvell.MemoryGame.UI;

/// <summary>Counts the found tiles of one size with lights.</summary>
public sealed class TreasureRewardVisualizationController : SceneComponent
{
    private const float AlphaOnStart = 0.28f;
    private const float LargeLight = 1.25f;
    private const float LargeCounter = 1.125f;

    [Content] private readonly Label _title = null!;
    [Content] private readonly SceneObject _lights = null!;

    [Service] private readonly Tweens _tweens = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>
    /// Lets the treasure window find the counter that belongs to a turned tile.
    /// </summary>
    public TreasureGameRewardType Size { get; private set; }

    public void Show(TreasureGameRewardType size)
    {
        var look = TreasureLook.Of(Size = size);
        _title.Text = look.Name;
        foreach (var light in _lights.Children.OfType<Image>())
        {
            light.Sprite = new NamedSprite(look.Sign);
            light.Tint = look.Tint;
            light.Alpha = AlphaOnStart;
        }
    }

    public void Light(int count)
    {
        // The count starts at 1, so 1 picks child 0; 0 or more than the number of lights would
        // throw. Earlier lights are not touched, so each count needs its own call.
        var light = (Image)_lights.Children[count - 1];
        light.Alpha = 1;
        Pulse(light, LargeLight);
        _signalBus.Fire(new UIFXPlayParticleSignal { Type = UIFXTypeEnum.MemoryGameWinStreak, EmitterRect = light });
        if (count == _lights.Children.Count) Pulse(Object, LargeCounter);
    }

    /// <summary>
    /// Grows to the given size and returns to scale 1, in a quarter of a second each way.
    /// </summary>
    private void Pulse(SceneObject what, float size) => _tweens.Sequence(WhileEnabled)
        .Append(_tweens.Scale(what, new Vector3(size), 0.25))
        .Append(_tweens.Scale(what, Vector3.One, 0.25));
}
