/*
 * Enabling the window starts the placement by setting IsRunning, on which the view in the world
 * depends, and disabling it undoes this. In between, Updated looks for the field under the middle
 * of the picture and Show puts the result into message, button and price. Confirm builds on the
 * field found last.
 */
namespace Quenvell.UI;

/// <summary>Is open while the player looks for a place to build, and tells whether the place is free. Closing the window cancels the placement.</summary>
public sealed class StructurePlacementWindow : SceneComponent
{
    [Content] private readonly Label _message = null!;
    [Content] private readonly PriceButton _confirmButton = null!;
    [Content] private readonly Button _cancelButton = null!;

    [Service] private readonly StructurePlacement _placement = null!;
    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    /// <summary>
    /// The result shown at the moment; Confirm acts on it, so only Show may set it.
    /// </summary>
    private (HotSpotData Field, bool IsFree)? _found;

    protected override void Created()
    {
        _confirmButton.Clicked += Confirm;
        _cancelButton.Clicked += Close;
    }

    protected override void Enabled()
    {
        _placement.IsRunning = true;
        _holds.Take(this, PlayerHoldEnum.Buttons | PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels, WhileEnabled); // Nothing else may open now.
        var approach = _holds.Take(this, PlayerHoldEnum.Input, WhileEnabled);
        // Input stays held until the zoom ends, or until the window closes if that comes first.
        _signalBus.Subscribe<ZoomEndSignal>(approach.End, WhileEnabled);
        _signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.Placement });
        _signalBus.Subscribe<ChangeLayerSignal>(OnLayerChanged, WhileEnabled);
        _signalBus.Subscribe<PlayerDeadSignal>(Close, WhileEnabled);
        _signalBus.Fire(new StructurePlacementBeginSignal { StructureType = StructureTypeEnum.Graviton, StructureGroupType = StructureGroupTypeEnum.Graviton });
        // Shown without comparing, because _found may still hold the result of the last opening.
        Show(_placement.Find());
    }

    protected override void Updated()
    {
        var found = _placement.Find();
        // The tuples differ if either the field or IsFree does, so a field that becomes occupied
        // under a resting camera also updates the window.
        if (found != _found) Show(found);
    }

    /// <summary>Restores the camera and the input, even if the player has cancelled.</summary>
    protected override void Disabled()
    {
        _placement.IsRunning = false;
        _signalBus.Fire(new ChangeInputStateSignal { State = InputStateEnum.None });
        // Sent on every closing, so also after a successful build.
        _signalBus.Fire(new StructurePlacementCanceledSignal
        {
            StructureType = StructureTypeEnum.Graviton,
            StructureGroupType = StructureGroupTypeEnum.Graviton,
        });
    }

    // After a pause, the same layer is built again, which must not end the placement.
    private void OnLayerChanged(ChangeLayerSignal signal)
    {
        if (signal.CurrentLayerType != signal.PreviousLayerType) Close();
    }

    private void Show((HotSpotData Field, bool IsFree)? found)
    {
        _found = found;
        var isFree = found is { IsFree: true };
        _message.Text = isFree ? "Click <b>Confirm</b> to place." : found is null ? "Can't place." : "Can't place, structure is overlapping.";
        _confirmButton.IsLocked = !isFree;
        _confirmButton.Show(found is (var field, true) ? CollectionUtils.ToAmounts(_placement.GetPrice(field)) : []);
    }

    private void Confirm()
    {
        // TryBuild can still refuse, for example if the price can't be paid; the window then stays
        // open.
        if (_found is (var field, true) && _placement.TryBuild(field)) Close();
    }

    /// <summary>
    /// Only asks for closing; the clean-up is in Disabled, so it runs whichever way the window
    /// closes.
    /// </summary>
    private void Close() => _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.StructurePlacementWindow));
}
