namespace Quenvell.Game;

/// <summary>Calculates the pilot's attributes from the equipment.</summary>
public sealed class PlayerAttributesManager(
    EquipmentItemsSO configuration, PlayerEquipmentManager equipment, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private static readonly Dictionary<PlayerAttributeTypeEnum, float> BaseValues = new() { [PlayerAttributeTypeEnum.JetpackBoost] = 1 };

    public IReadOnlyDictionary<PlayerAttributeTypeEnum, float> Attributes { get; private set; } = BaseValues;

    public void Initialize()
    {
        signalBus.Subscribe<PlayerEquipmentChangeSignal>(Evaluate, lifetime);
        Evaluate();
    }

    private void Evaluate()
    {
        var values = new Dictionary<PlayerAttributeTypeEnum, float>(BaseValues);
        foreach (var modifier in equipment.GetEquippedItems().SelectMany(type => configuration.Items[type].Attributes))
        {
            var (kind, value) = (modifier.AttributeType, modifier.Value);
            if (modifier.ModifierType == PlayerAttributeModifierTypeEnum.AddAbsoluteValue) values[kind] += value;
            else if (modifier.ModifierType == PlayerAttributeModifierTypeEnum.AddBaseValuePercent) values[kind] = value * BaseValues[kind] / 100;
        }

        Attributes = values;
    }
}
