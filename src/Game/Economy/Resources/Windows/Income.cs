namespace Quenvell.UI;

/// <summary>What is left of a resource's income, large, and what comes in and is used up.</summary>
public sealed class Income : SceneComponent
{
    [Content] private readonly Label _net = null!;
    [Content] private readonly Label _gross = null!;

    public void Show(ResourceTypeEnum resource, double net, double gross, RateUnit unit)
    {
        RateRow.Show(_net, net, unit);
        _gross.Text = gross > net ? $"{unit.Tell(gross)} made, {unit.Tell(gross - net)} used {ResourceTexts.TellPurpose(resource)}" : "";
    }
}
