namespace Quenvell.Tests;

/// <summary>The player pays for a machine's work once at its start and receives the result once at its end, even if the game is closed in between.</summary>
public sealed class BlueprintMachineTest : IDisposable
{
    private readonly PlayedGame _game = new();

    private HadronColliderManager Collider => _game.Get<HadronColliderManager>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_collider_works_on_one_thing_at_a_time_and_over_restarts()
    {
        _game.Build(StructureTypeEnum.HadronColliderStructure);
        _game.Pay(ResourceTypeEnum.Helium, 100);
        Assert.Equal((true, false), (Start(BlueprintTypeEnum.Carbon12, 10), Start(BlueprintTypeEnum.Carbon12, 10)));
        Assert.Equal(70, _game.Owned(ResourceTypeEnum.Helium));
        Assert.Equal(60, _game.Get<TimeManager>().SecondsLeft("HadronColliderStructure", CompletedActionTypeEnum.HadronColliderProduction), 1d);

        _game.Tick();
        _game.Restart(TimeSpan.FromSeconds(30));
        _game.Tick(3);
        Assert.Equal((0, BlueprintTypeEnum.Carbon12), (_game.Owned(ResourceTypeEnum.Carbon12), Collider.InProduction?.Type));

        _game.Restart(TimeSpan.FromSeconds(40));
        _game.Tick(3);
        _game.Restart();
        _game.Tick(3);
        Assert.Equal((70, 10), (_game.Owned(ResourceTypeEnum.Helium), _game.Owned(ResourceTypeEnum.Carbon12)));
        Assert.Null(Collider.InProduction);
    }

    [Fact]
    public void Work_whose_timer_was_lost_begins_anew()
    {
        _game.Build(StructureTypeEnum.HadronColliderStructure);
        _game.Pay(ResourceTypeEnum.Helium, 30);
        Assert.True(Start(BlueprintTypeEnum.Carbon12, 10));
        _game.Fire(new RemoveTimeSignal { GUID = "HadronColliderStructure", CompletedActionTypeID = CompletedActionTypeEnum.HadronColliderProduction });
        _game.Tick();
        _game.Restart();
        _game.LetPass(TimeSpan.FromSeconds(70));
        _game.Tick(3);
        Assert.Equal((10, null), (_game.Owned(ResourceTypeEnum.Carbon12), Collider.InProduction));
    }

    [Fact]
    public void A_timer_whose_work_was_lost_ends_nothing_else()
    {
        _game.Build(StructureTypeEnum.HadronColliderStructure);
        _game.Pay(ResourceTypeEnum.Helium, 30);
        _game.Fire(new RegisterTimeSignal
        {
            UID = "HadronColliderStructure", Id = CompletedActionTypeEnum.HadronColliderProduction, Duration = 20,
        });
        _game.Tick();
        _game.Restart();
        Assert.True(Start(BlueprintTypeEnum.Carbon12, 10));
        _game.LetPass(TimeSpan.FromSeconds(40));
        Assert.Equal((0, BlueprintTypeEnum.Carbon12), (_game.Owned(ResourceTypeEnum.Carbon12), Collider.InProduction?.Type));
        Assert.Empty(_game.Log.Warnings);
    }

    [Fact]
    public void Nothing_starts_that_is_not_built_or_can_not_be_paid()
    {
        _game.Pay(ResourceTypeEnum.Helium, 29);
        Assert.False(Start(BlueprintTypeEnum.Carbon12, 1));
        _game.Build(StructureTypeEnum.HadronColliderStructure);
        Assert.False(Start(BlueprintTypeEnum.Carbon12, 10));
        Assert.Equal(29, _game.Owned(ResourceTypeEnum.Helium));
    }

    [Fact]
    public void Research_costs_a_hundred_portions_and_unlocks_in_that_order()
    {
        _game.Build(StructureTypeEnum.ResearchStationStructure);
        _game.Fire(new BlueprintUnlockSignal(BlueprintTypeEnum.H2S));
        _game.Pay(ResourceTypeEnum.Helium, 300);
        _game.Do(() => Assert.True(_game.Get<ResearchStationManager>().TryStart(Blueprint(BlueprintTypeEnum.Carbon12))));
        Assert.Equal(0, _game.Owned(ResourceTypeEnum.Helium));
        _game.LetPass(TimeSpan.FromHours(1));

        _game.Restart();
        Assert.Equal(
            [BlueprintTypeEnum.H2S, BlueprintTypeEnum.Carbon12],
            _game.Get<BlueprintManager>().GetAllUnlockedBlueprints().Select(static blueprint => blueprint.Type));
        Assert.Equal(BlueprintTypeEnum.Carbon12, Assert.Single(Collider.Choice).Type);
    }

    [Fact]
    public void Every_blueprint_can_be_made()
    {
        foreach (var blueprint in _game.Get<BlueprintsSO>().Blueprints)
        {
            Assert.True(blueprint is { Time: > 0, ResearchTime: > 0 and < 86400, Products.Count: > 0, Requirements.Count: > 0 }, blueprint.DisplayName);
            Assert.All(blueprint.Requirements.Values.Concat(blueprint.Products.Values), static amount => Assert.True(amount > 0));
        }
    }

    private BlueprintSO Blueprint(BlueprintTypeEnum type) => _game.Get<BlueprintManager>().GetBlueprintSO(type)!;

    private bool Start(BlueprintTypeEnum type, int portions)
    {
        var isStarted = false;
        _game.Do(() => isStarted = Collider.TryStart(Blueprint(type), portions));
        return isStarted;
    }
}
