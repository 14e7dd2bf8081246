/*
 * Covers turning a star's core into a remnant: which kinds are offered, what they cost, and how
 * the billboard leads to the choice. BeginWithCore gives the tests a star that is already a core,
 * either at the centre of the region or elsewhere, and returns its UID. The tests then put
 * resources into the wallet and build through SupernovaRemnants, or press the billboard's button.
 */
namespace Quenvell.Tests;

/// <summary>What the core of a star can become, and the prices.</summary>
public sealed class SupernovaRemnantTest : IDisposable
{
    private readonly PlayerInSpace _player = new();

    private PlayedGame Game => _player.Game;

    private SupernovaRemnants Remnants => Game.Get<SupernovaRemnants>();

    public void Dispose() => _player.Dispose();

    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Each_further_remnant_of_a_kind_costs_more_unless_it_is_paid_in_tachyons(bool isCentre, bool isPremium)
    {
        // A black hole is offered only at the centre and a neutron star only elsewhere, so the
        // kind to build depends on the place.
        var remnant = isCentre ? StructureTypeEnum.BlackHole : StructureTypeEnum.WhiteDwarf;
        var star = BeginWithCore(isCentre);
        Assert.Equal((isCentre, !isCentre), (Remnants.IsOffered(star, StructureTypeEnum.BlackHole), Remnants.IsOffered(star, StructureTypeEnum.NeutronStar)));
        // Kept from before the build, as it is both the sum to pay and the base for the later
        // price.
        var before = Remnants.GetPrice(remnant);
        // The wallet is still empty, so this attempt must leave the core as it is.
        Game.Do(() => Remnants.TryBuild(star, remnant, isPremium));
        Assert.Equal(StarStateEnum.StarCore, Game.Get<StarMediator>().GetDataFromSave(star)!.CurrentStarState);

        if (isPremium) Game.Pay(ResourceTypeEnum.Tachyon, 10);
        else Game.Pay(before);
        Game.Do(() => Remnants.TryBuild(star, remnant, isPremium));
        Game.Tick();
        Assert.Equal(remnant, Game.Get<StarMediator>().GetDataFromSave(star)!.SupernovaRemnantType);
        // Holds for both ways of paying: a price of 5 becomes 10 for the next one. The wallet ends
        // at 0, because the regular price is either spent or was never paid in.
        Assert.All(before, cost => Assert.Equal((0, cost.Value * 2), (Game.Owned(cost.Key), Remnants.GetPrice(remnant)[cost.Key])));
        // Ten tachyons are exactly the premium price, so none remain.
        Assert.Equal((0, 1), (Game.Owned(ResourceTypeEnum.Tachyon), Game.Owned(ResourceTypeEnum.StarCore)));
        Assert.Equal(isCentre ? 1 : 0, Game.Get<BlackHoleManager>().GetDataFromSave().Count);
    }

    [Fact]
    public void While_a_lesson_runs_the_black_hole_is_a_gift_and_other_remnants_only_for_those_who_could_pay()
    {
        Game.Get<TutorialManager>().IsTutorialStarted = true;
        // With no tachyons the white dwarf still costs 10; as soon as the player owns those 10,
        // its price drops to 0.
        Assert.Equal((0, 10), (Remnants.GetPremiumPrice(StructureTypeEnum.BlackHole), Remnants.GetPremiumPrice(StructureTypeEnum.WhiteDwarf)));
        Game.Pay(ResourceTypeEnum.Tachyon, 10);
        Assert.Equal(0, Remnants.GetPremiumPrice(StructureTypeEnum.WhiteDwarf));
    }

    [Fact]
    public void The_card_of_a_core_leads_to_the_choice_once_all_is_gathered_and_stays_until_the_player_has_chosen()
    {
        Game.Load(SceneTypeEnum.UI);
        var star = BeginWithCore(isCentre: true);
        // Uncollected particles keep the build button hidden, and their number is the text on the
        // card.
        Game.Get<StarMediator>().GetDataFromSave(star)!.PersistentParticlesToCollect[ParticleTypeEnum.Carbon] = 5;
        Game.Fire(new StarCoreBillboardDiegeticActivateSignal { State = true, UID = star });
        Game.Tick(2);
        var billboard = Game.Scene(SceneTypeEnum.UI).Find<Widget>("StarCoreBillboard");
        var build = billboard.Find<Button>("BuildButton");
        Assert.Equal(("5", false), (billboard.Find<Label>("CollectText").Text, build.Active));
        // Takes all five at once, after which the button must appear and can be pressed.
        Game.Fire(new StarCollectParticleSignal { StarUID = star, Resources = [.. Enumerable.Repeat(ParticleTypeEnum.Carbon, 5)] });
        Game.Play(0.5);
        Game.Press(build);
        Assert.True(Game.FindWindow(WindowTypeEnum.SupernovaRemnantWindow).IsOpen);
        Game.Fire(new CloseAllWindowsSignal());
        Game.Tick();
        // Closing the window without a choice must leave the button within reach of the pointer.
        Assert.True(Game.Get<CanvasPointer>().Reaches(build));

        Game.Pay(ResourceTypeEnum.Tachyon, 10);
        Game.Do(() => Remnants.TryBuild(star, StructureTypeEnum.BlackHole, isPremium: true));
        Assert.False(billboard.Active);
    }

    /// <summary>
    /// Sets the state directly instead of waiting for an explosion. At the centre, the star takes
    /// the region's own UID and the region's star type is set before the star is built. One second
    /// is played after entering, so that the visit has begun.
    /// </summary>
    private string BeginWithCore(bool isCentre)
    {
        var uid = isCentre ? _player.Region.UID : "star";
        if (isCentre) _player.Region.StarType = StructureTypeEnum.StarPopulationIII;
        _player.BuildStar(uid: uid);
        Game.Get<StarMediator>().GetDataFromSave(uid)!.CurrentStarState = StarStateEnum.StarCore;
        _player.Enter(uid);
        Game.Play(1);
        return uid;
    }
}
