/*
 * Checks which idle machine's product the guidance names while a people has an open order. The
 * test takes an order whose product has a recipe and unlocks that recipe together with the one for
 * Carbon12. It then asks `UsefulWork` twice, before and after the recipe's cost is paid, and the
 * answer moves from Carbon12 to the ordered product.
 */
namespace Quenvell.Tests;

public sealed class UsefulWorkTest
{
    [Fact]
    public void The_idle_machine_that_a_people_waits_for_is_named_first()
    {
        using var game = new PlayedGame();
        game.Build(StructureTypeEnum.HadronColliderStructure, StructureTypeEnum.MixerStructure);
        var people = new CivilizationData { UID = "home", CivilizationType = CivilizationTypeEnum.SulfuricThermobionts };
        game.Do(() => game.Get<CivilizationMediator>().GetDataFromSave().Add(people));
        var recipes = game.Get<BlueprintManager>();
        var order = game.Get<TownWishes>().FindOpen(people).First(order => recipes.FindRecipe(order.DeliveryResourceType) is not null);
        var recipe = recipes.FindRecipe(order.DeliveryResourceType)!;
        foreach (var known in (BlueprintTypeEnum[])[BlueprintTypeEnum.Carbon12, recipe.Type]) game.Fire(new BlueprintUnlockSignal(known));
        game.Pay(ResourceTypeEnum.Helium, 100);
        // Helium alone doesn't cover the ordered recipe yet, so Carbon12 comes first, with nothing
        // counted as missing.
        Assert.Equal((ResourceTypeEnum.Carbon12, 0), Find());

        game.Pay(recipe.CostOf(order.Value));
        Assert.Equal((order.DeliveryResourceType, order.Value), Find());

        (ResourceTypeEnum Product, int Missing) Find() => game.Get<UsefulWork>().Find() is { } work ? (work.Product, work.Missing) : default;
    }
}
