/*
 * Turns a typed resource name and amount into a signal that changes the resource. The three
 * buttons share ModifyResource and differ in operation and sign, with removal being an addition of
 * the negative amount. If either text can't be read, nothing is fired.
 */
using System.Globalization;

namespace Quenvell.UI;

/// <summary>Changes the amount of any resource by name.</summary>
public sealed class DebugResourceSetter : SceneComponent
{
    [Content] private readonly TextField _resourceNameInput = null!;
    [Content] private readonly TextField _resourceAmountInput = null!;
    [Content] private readonly Button _addButton = null!;
    [Content] private readonly Button _removeButton = null!;
    [Content] private readonly Button _setButton = null!;

    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _addButton.Clicked += () => ModifyResource(ResourceOperationTypeEnum.Add, 1);
        _removeButton.Clicked += () => ModifyResource(ResourceOperationTypeEnum.Add, -1);
        _setButton.Clicked += () => ModifyResource(ResourceOperationTypeEnum.Set, 1);
    }

    private void ModifyResource(ResourceOperationTypeEnum operation, int sign)
    {
        var name = _resourceNameInput.Text;
        // Only the first letter is corrected: "starCore" is found, "starcore" isn't. The length
        // check has to come first because name[0] fails on an empty text. TryParse also accepts
        // numbers, so IsDefined turns away those without a resource.
        if (name.Length == 0 || !Enum.TryParse<ResourceTypeEnum>(char.ToUpperInvariant(name[0]) + name[1..], out var resource)
            || !Enum.IsDefined(resource))
        {
            return;
        }

        // Accepts whole numbers with an optional sign, but no spaces or separators. A typed -5 is
        // valid, so removing it adds 5.
        if (!int.TryParse(_resourceAmountInput.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var amount)) return;
        _signalBus.Fire(new ResourcesSignal { ResourceOperationType = operation, Resources = { [resource] = sign * amount } });
    }
}
