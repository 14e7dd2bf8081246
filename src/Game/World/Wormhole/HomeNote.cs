/*
 * Two saved flags control the note. OnLayer stores whether the latest change of layer led away
 * from QGP, and Created reads this when the object is next created and starts Tell. Once KnowsHome
 * is set, Created returns before it starts or subscribes to anything.
 */
namespace Quenvell.UI;

/// <summary>Explains once why players who left the game in another layer find themselves in the first one.</summary>
public sealed class HomeNote : SceneComponent
{
    private const double SecondsToLook = 2;

    [Content] private readonly Button _nextLayerButton = null!;

    [Service] private readonly GameManager _game = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly PlayerFreedom _freedom = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;

    protected override void Created()
    {
        if (_game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.KnowsHome)) return;
        // Read before subscribing, so that OnLayer can't overwrite the stored answer first.
        if (_game.GetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsFarFromHome)) _waits.Start(Tell);
        _signalBus.Subscribe<ChangeLayerSignal>(OnLayer, Object.Lifetime);
    }

    /// <summary>The signal is also sent when the game begins or when the same layer is rebuilt.</summary>
    private void OnLayer(ChangeLayerSignal signal)
    {
        if (signal.CurrentLayerType != signal.PreviousLayerType)
            _game.SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.IsFarFromHome, signal.CurrentLayerType != LayerTypeEnum.QGP);
    }

    private async Task Tell()
    {
        await _waits.Until(() => _freedom.CanGo, Object.Lifetime);
        await _waits.Seconds(SecondsToLook, Object.Lifetime);
        // The player may have lost this freedom during the two seconds.
        await _waits.Until(() => _freedom.CanGo, Object.Lifetime);
        // Leaves KnowsHome unset, so the note can still come another time.
        if (_views.CurrentLayerType != LayerTypeEnum.QGP) return;
        _game.SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.KnowsHome, true);
        _signalBus.Fire(new NoteSignal(
            "Each visit begins at home, on the Planck scale, with your load brought in. This leads back up.", _nextLayerButton, IsNews: true));
    }
}
