/*
 * Turns an IdleWork into a Promise with a headline, a reason and the building, product and amount
 * that it is about.
 */
namespace Quenvell.Game;

/// <summary>Tells the player of machines without work, and what these could start at once.</summary>
public sealed class IdleMachines(ProductPurpose purpose)
{
    public Promise Announce(IdleWork idle) => new(
        PromiseKindEnum.Machine, idle.Others == 0 ? $"{idle.Machine.Name} has no work" : $"{idle.Machine.Name} and {idle.Others} more have no work",
        idle.Reason ?? TellUse(idle.Product))
    {
        Building = idle.Machine.Structure, Resource = idle.Product, Amount = idle.Missing,
    };

    private string TellUse(ResourceTypeEnum product)
    {
        var name = ResourceTexts.NameOf(product);
        // Takes only the first purpose, where research comes before a town's wish. If there is
        // none, the text just says that the ingredients are there.
        return purpose.Find(product).FirstOrDefault() is { } use ? $"{name}: {StringUtils.Uncapitalize(use)}" : $"Everything for {name} is there";
    }
}
