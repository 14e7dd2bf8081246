/*
 * Waits for the grid size signal, then requests the view of the QGP layer and starts the welcome
 * tutorial. Init has to run before Created, which already subscribes on the bus.
 */
using System.Text.Json;

namespace Quenvell.Game;

/// <summary>Asks for the first view as soon as the world can show one.</summary>
public sealed class GameController : SceneComponent
{
    private SignalBus _signalBus = null!;

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    protected override void Created() => _signalBus.Subscribe<InitializeGridSizeSignal>(OnGridSize);

    protected override void Destroyed() => _signalBus.TryUnsubscribe<InitializeGridSizeSignal>(OnGridSize);

    private void OnGridSize()
    {
        // The view's parameters travel as JSON text, so the layer is wrapped in a container and
        // serialized first.
        _signalBus.Fire(new GameECSViewSignal
        {
            GameEcsViewType = GameECSViewTypeEnum.LayerView,
            Parameters = JsonSerializer.Serialize(new LayerViewJSONDataContainer(LayerTypeEnum.QGP)),
        });
        _signalBus.Fire(new TutorialSignal(TutorialTypeEnum.WelcomeTutorial));
    }
}
