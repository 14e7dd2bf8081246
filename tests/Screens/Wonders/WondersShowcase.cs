/*
 * Collects named camera places and flies to the one asked for. Initialize fills the list once the
 * game is open and assigns Names last, so the runner, which waits while there are none, never sees
 * a partial list. Show switches the layer if needed and then moves the camera.
 */
namespace Quenvell.Screens;

/// <summary>Flies from one sight to the next, through both layers.</summary>
internal sealed class WondersShowcase(RunningGame game, WondersSO wonders, SignalBus signalBus, CameraModel camera, GameECSViewsManager views, Waits waits)
    : IInitializable, IScreenSeries
{
    private readonly List<(string Name, LayerTypeEnum Layer, Vector3 Place)> _places = [("Home", LayerTypeEnum.QGP, Vector3.Zero)];

    public IReadOnlyList<string> Names { get; private set; } = [];

    public void Initialize() => waits.Start(async () =>
    {
        await game.Open();
        foreach (var (layer, all) in wonders.Layers)
        {
            for (var i = 0; i < all.Count; i++)
            {
                // A sight deep below the ground appears closer to the camera than it is.
                var place = all[i].Place;
                // Height shifts X and Z by 0.55 of itself: a sight at (100, -200, 300) becomes the
                // place (-10, 0, 190).
                _places.Add(($"{layer}{i + 1}{all[i].Kind}", layer, new Vector3(place.X + place.Y * 0.55f, 0, place.Z + place.Y * 0.55f)));
            }
        }

        Names = [.. _places.Select(static place => place.Name)];
    });

    public void Show(string name)
    {
        var (_, layer, place) = _places.Find(known => known.Name == name);
        if (views.CurrentLayerType != layer) signalBus.Fire(GameECSViewSignal.For(layer));
        camera.InvokeSetCameraPosition(place, 0.1f);
    }

    public int TicksToSee(string name) => 300;
}
