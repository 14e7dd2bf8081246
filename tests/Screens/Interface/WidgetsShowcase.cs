/*
 * Fills the slots of a template with sample data at start. Resource amounts and one timed action
 * per product go over the signal bus before the widgets that show them are filled.
 */
namespace Quenvell.Screens;

/// <summary>Fills the parts with something to show.</summary>
internal sealed class WidgetsShowcase(Templates templates, Scenes scenes, SignalBus signalBus, AssetsManager assets) : IInitializable
{
    private const CompletedActionTypeEnum Cycle = CompletedActionTypeEnum.PlanetProduction;

    public void Initialize()
    {
        signalBus.Fire(
            new BonusResourcesSignal { Resources = { [ResourceTypeEnum.Quark] = 12400, [ResourceTypeEnum.Electron] = 96200, [ResourceTypeEnum.Carbon] = 30 } });
        var board = templates.Create("Screens/Interface/Widgets.xml", scenes.Root);
        foreach (var (name, resource) in new[] { ("Quarks", ResourceTypeEnum.Quark), ("Iron", ResourceTypeEnum.Iron), ("Water", ResourceTypeEnum.H2S) })
            board.Find<IconTextBox>(name).Show(resource, "12.4k");
        // Against the amounts fired above, quarks fall short (12400 of 20000), electrons and
        // carbon suffice, and no helium was given.
        board.Find<RequirementList>("Requirements").Show(new Dictionary<ResourceTypeEnum, int>
        {
            [ResourceTypeEnum.Quark] = 20000, [ResourceTypeEnum.Electron] = 80000, [ResourceTypeEnum.Carbon] = 12, [ResourceTypeEnum.Helium3] = 3,
        });
        ResourceTypeEnum[] products =
            [ResourceTypeEnum.Hydrogen, ResourceTypeEnum.Iron56, ResourceTypeEnum.CaCO3, ResourceTypeEnum.SchrodingerCapsuleBlueprint];
        // The rows below pass the same product name and Cycle, so UID and Id must stay equal to
        // those. The duration grows with the enum's number.
        foreach (var product in products) signalBus.Fire(new RegisterTimeSignal { UID = product.ToString(), Id = Cycle, Duration = 60 * (int)product });
        board.Find("First")!.Find<ItemList>("Rows")
            .Show<ProductionRow, ResourceTypeEnum>(products, (row, product) => row.Show(product, 1250, product.ToString(), Cycle));
        board.Find("Carousel")!.Find<ItemList>("Cards").Show<IconTextBox, ResourceTypeEnum>(products, (card, product) => card.Show(product, "7"));
        // GetValues sorts by number, so Skip(1) leaves out the lowest value.
        foreach (var resource in Enum.GetValues<ResourceTypeEnum>().Skip(1)) board.Find("Icons")!.Add(new Image { Sprite = assets.GetIcon(resource) });
    }
}
