/*
 * Checks the income that AutomationMediator calculates for a span of time without playing it, for
 * gravitons on fields and for producers. Build puts a graviton on a field of the wanted type and
 * layer, and Evaluate asks for the income and picks out that graviton's share. The producers are
 * replaced by a single mill, so their yield can be worked out by hand.
 */
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class AutomationIncomeTest : IDisposable
{
    private readonly PlayedGame _game = new(new TestBindings(static bind => bind.Given<IProducers>(new Mills(new Mill("mill", 60, Hydrogen, 2)))));

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_graviton_yields_as_much_as_field_and_storage_allow_in_whole_cycles()
    {
        var graviton = Build(HotSpotFieldTypeEnum.Gravity, LayerTypeEnum.QGP);
        graviton.CurrentCollectionSpeedLevel = 7;
        // 200 seconds hold two full refills of 85 seconds, so 2 × 20 = 40 quarks; the 30 seconds
        // left over yield nothing.
        var income = Evaluate(graviton, AutomationTypeEnum.Online, 200);

        // The graviton beats every 44 seconds, but the field takes 85 to refill, and the storage holds 20.
        Assert.Equal(new() { [Quark] = 40 }, income.ProductionResources);
        Assert.Empty(income.RequiredResources);
    }

    [Fact]
    public void Atoms_share_what_their_field_makes_and_cost_what_they_are_made_of()
    {
        var graviton = Build(HotSpotFieldTypeEnum.Magnetic, LayerTypeEnum.Atom);
        // Three to one would split the 30 atoms into 22.5 and 7.5; the rounded 23 and 7 must still
        // add up to 30.
        var income = Evaluate(graviton, AutomationTypeEnum.Online, 90);

        // Two storages of fifteen, which yield three parts of hydrogen and one of helium.
        Assert.Equal((23, 7), (income.ProductionResources[Hydrogen], income.ProductionResources[Helium]));
        Assert.Equal((15, 15), (income.RequiredResources[Electron], income.RequiredResources[Nucleon]));
    }

    [Fact]
    public void Evaluating_the_income_changes_no_field()
    {
        var graviton = Build(HotSpotFieldTypeEnum.Magnetic, LayerTypeEnum.QGP);
        var field = _game.Get<GenericFieldsManager>().GetHotSpotDataByGUID(graviton.ParentUID).HotSpot!;
        // Set by hand to a state in the middle of a cycle, so that a calculation which moved the
        // field on would show.
        field.FieldState = HotSpotFieldStateEnum.CollectProducts;
        _ = Evaluate(graviton, AutomationTypeEnum.Offline, 86400);
        Assert.Equal(HotSpotFieldStateEnum.CollectProducts, field.FieldState);
    }

    /// <summary>
    /// The mill gives one iron for each full 60 seconds. Ten hours are cut to 10,800 seconds and
    /// give 180, or count whole and give 600. 59 seconds are counted but yield nothing, and a
    /// negative absence counts as 0.
    /// </summary>
    [Theory]
    [InlineData(36_000, false, 10_800, 180)]
    [InlineData(36_000, true, 36_000, 600)]
    [InlineData(59, false, 59, 0)]
    [InlineData(-5, false, 0, 0)]
    public void Producers_are_paid_for_an_absence_as_long_as_the_upgrade_allows(double away, bool isWhole, double counted, int yield)
    {
        var income = _game.Get<AutomationMediator>().EvaluateAutomationIncome(away, AutomationTypeEnum.Offline, isWhole);
        Assert.Equal(
            (counted, yield), (income.TotalEvaluatedTime, income.EvaluatedProducers.Values.Last()["mill"].ProductionResources.GetValueOrDefault(Iron)));
    }

    /// <summary>
    /// Passes true to lift the limit on the time counted, so that the seconds given are the seconds
    /// evaluated.
    /// </summary>
    private AutomationGravitonEvaluationReturnData Evaluate(GravitonData graviton, AutomationTypeEnum type, double seconds) =>
        _game.Get<AutomationMediator>().EvaluateAutomationIncome(seconds, type, true).EvaluatedGravitons[graviton.UID];

    /// <summary>
    /// Views the layer first unless it is QGP, then takes the first field of the type around the
    /// origin. The graviton is found again through the field's OwnerUID.
    /// </summary>
    private GravitonData Build(HotSpotFieldTypeEnum type, LayerTypeEnum layer)
    {
        if (layer != LayerTypeEnum.QGP) _game.Fire(GameECSViewSignal.For(layer));
        var fields = _game.Get<GenericFieldsManager>();
        var field = fields.GetHotSpotWithNeighbours(default, layer).First(field => field.FieldType == type);
        _game.PutGraviton(field);
        return _game.Get<GravitonManager>().GetGravitonDataByParentGUID(field.OwnerUID)!;
    }
}
