using System.Text.Json;

namespace Quenvell.Tests;

public sealed class EquationTest
{
    [Fact]
    public void Each_equation_unlocks_the_next_and_the_third_leads_to_the_daily_rewards()
    {
        using var game = new PlayedGame();
        var equations = game.Get<EquationManager>();
        var claims = game.Listen<EquationClaimSignal>();
        game.Do(equations.Claim);
        Assert.Empty(claims);

        game.PayEach(100_000, ResourceTypeEnum.Quark, ResourceTypeEnum.Nucleon, ResourceTypeEnum.Tachyon);
        game.Do(equations.Claim);
        game.Do(equations.Claim);
        Assert.Equal([false, false, false, true], equations.EquationDataList.Take(4).Select(static equation => equation.IsLocked));
        Assert.False(equations.IsReadyForDailyRewards);
        game.Do(equations.Claim);
        Assert.True(equations.IsReadyForDailyRewards);
        Assert.Equal(100_000 - 100 - 200 - 500, game.Owned(ResourceTypeEnum.Quark));

        game.Restart();
        for (var i = 0; i < 9; i++) game.Do(game.Get<EquationManager>().Claim);
        Assert.All(game.Get<EquationManager>().EquationDataList, static equation => Assert.True(equation.IsClaimed));
    }

    [Fact]
    public void Without_a_quest_an_equation_waits_for_its_missions()
    {
        var equation = new EquationDescriptionSO
        {
            Id = "0",
            MissionIdType = MissionIDTypeEnum.Quest001Mission01,
            SecondaryMissionIdType = MissionIDTypeEnum.Quest001Mission02,
        };
        using var shown = new ShownInterface(new TestBindings(bind =>
        {
            bind.Given(new NewGameSO());
            bind.Given(new EquationSO { Equations = [equation] });
        }));
        var (equations, quests) = (shown.Game.Get<EquationManager>(), shown.Game.Get<QuestManager>());
        shown.Open(WindowTypeEnum.EquationWindow);
        var row = shown.Find<ScrollView>(WindowTypeEnum.EquationWindow, "List").Find<ItemList>("Equations").Rows.First();
        var missions = string.Join(" and ", equation.Missions.Select(mission => quests.GetMissionFromSO(mission)!.MissionTitle));
        Assert.Equal($"You have to finished {missions} mission to unlock this.", row.Find<Label>("Note").Text);

        quests.GetMissionByType(equation.MissionIdType)!.IsClaimed = true;
        Assert.False(equations.IsOpen(equations.EquationDataList[0]));
        quests.GetMissionByType(equation.SecondaryMissionIdType)!.IsClaimed = true;
        Assert.True(equations.IsOpen(equations.EquationDataList[0]));
    }

    [Theory]
    [InlineData(-5, 100)]
    [InlineData(7, 7)]
    public void A_price_from_outside_holds_only_if_one_can_pay_it(int asked, int held)
    {
        using var game = new PlayedGame();
        File.WriteAllText(
            Path.Combine(game.Host.Folders.Settings, "remote-configuration.json"),
            JsonSerializer.Serialize(new { equations = new { Equations = new[] { new { Id = "0", Resource = new { Quark = asked } } } } }));
        game.Play(3);
        var equations = game.Get<EquationManager>();
        Assert.Equal(held, equations.GetCost(equations.EquationDataList[0])[ResourceTypeEnum.Quark]);
    }
}
