/*
 * Fills the ChoiceCard on the same object with the price and storage of a graviton, and sets
 * whether it can be chosen. Enabled works this out each time the card is shown, and no signal
 * updates it in between. A choice runs Place, which swaps the factory window for the placement
 * window.
 */
namespace Quenvell.UI;

/// <summary>The card from which the player places gravitons on fields.</summary>
public sealed class GravitonCard : SceneComponent
{
    [Service] private readonly StructurePlacement _placement = null!;
    [Service] private readonly GravitonManager _gravitons = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly StructureManager _structures = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private ChoiceCard Card => Object.Get<ChoiceCard>()!;

    protected override void Created() => Card.Chosen = Place;

    protected override void Enabled()
    {
        var blueprint = _structures.GetBlueprint(StructureTypeEnum.Graviton);
        // The capacity is asked for a new GravitonData with only the layer set, so the text tells
        // what a graviton of the current layer holds, not one that already stands.
        var storage = _gravitons.GetUpgradeValue(new GravitonData { ActiveLayer = _views.CurrentLayerType }, GravitonUpgradeTypeEnum.StorageCapacity);
        Card.Show(
            blueprint.StructureName, $"Gathers for you, also while you are away, until it holds {storage:0} particles. Farther out it costs more.",
            new Dictionary<ResourceTypeEnum, double>(), blueprint.Resources);
        // Ordered from the broadest obstacle to the narrowest: with fields but no room, the first
        // two tests fail and the card says that every field has one.
        if (!_placement.IsUnlocked) Card.SetState(GoalStateEnum.Locked, "Unlocked by quests");
        else if (!_placement.HasFields) Card.SetState(GoalStateEnum.Locked, "There are no fields here");
        else if (!_placement.HasRoom) Card.SetState(GoalStateEnum.Locked, "Every field has one");
        else Card.SetState(GoalStateEnum.Ready);
    }

    /// <summary>Unless the player is at a free field, they fly to the nearest one.</summary>
    private void Place()
    {
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.FactoryWindow));
        _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.StructurePlacementWindow));
    }
}
