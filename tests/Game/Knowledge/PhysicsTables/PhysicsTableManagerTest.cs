/*
 * Checks how the wallet decides what the tables of elements, isotopes and particles show as found,
 * and that claims pay once and survive a restart. Resources are paid into a running game, claims
 * are made by firing signals, and PhysicsTableManager is then asked for the result.
 */
namespace Quenvell.Tests;

public sealed class PhysicsTableManagerTest : IDisposable
{
    private readonly PlayedGame _game = new();

    private PhysicsTableManager Tables => _game.Get<PhysicsTableManager>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Resources_in_the_wallet_are_found_in_their_table()
    {
        _game.PayEach(1, ResourceTypeEnum.Quark, ResourceTypeEnum.Iron, ResourceTypeEnum.Carbon12, ResourceTypeEnum.CH4);

        // Going through the whole enum also proves what must not match: the quark, the isotope and
        // the molecule are no elements.
        Assert.Equal([ResourceTypeEnum.Iron], Enum.GetValues<ResourceTypeEnum>().Where(Tables.PlayerOwnsResource));
        Assert.Equal([IsotopeTypeEnum.Carbon_12], Tables.UnlockedIsotopes.Keys);
        Assert.Equal([BosonCategoryEnum.Quark], Enum.GetValues<BosonCategoryEnum>().Where(Tables.PlayerCanClaimBosonGroup));
        // Particles are owned by group, so a single Quark is enough for Top, while Muon needs a
        // lepton.
        Assert.True(Tables.PlayerOwnsBoson(BosonTypeEnum.Top));
        Assert.False(Tables.PlayerOwnsBoson(BosonTypeEnum.Muon));
    }

    [Fact]
    public void A_group_of_particles_pays_once()
    {
        _game.Pay(ResourceTypeEnum.Electron, 1);
        for (var i = 0; i < 2; i++) _game.Fire(new ClaimBosonRewardsSignal { BosonType = BosonCategoryEnum.Lepton });

        // The 1 paid in plus a single reward of 100; a second payout would give 201.
        Assert.Equal(101, _game.Owned(ResourceTypeEnum.Electron));
        Assert.True(Tables.PlayerClaimedBoson(BosonTypeEnum.TauNeutrino));
        Assert.False(Tables.HasClaims(PhysicsTableTypeEnum.BosonTable));
    }

    [Fact]
    public void Finds_and_claims_keep_their_order_after_a_restart()
    {
        _game.PayEach(1, ResourceTypeEnum.Gold, ResourceTypeEnum.Helium, ResourceTypeEnum.Iron, ResourceTypeEnum.Carbon);
        foreach (var element in (ResourceTypeEnum[])[ResourceTypeEnum.Iron, ResourceTypeEnum.Gold, ResourceTypeEnum.Helium])
            _game.Fire(new ClaimResourceRewardsSignal { ResourceType = element });

        _game.Restart();

        // The order of claims differs from both the order of payment and that of atomic numbers,
        // so neither of those can pass for it.
        Assert.Equal([ResourceTypeEnum.Iron, ResourceTypeEnum.Gold, ResourceTypeEnum.Helium], Tables.ClaimedResources.Keys);
        Assert.True(Tables.PlayerCanClaimResource(ResourceTypeEnum.Carbon));
    }
}
