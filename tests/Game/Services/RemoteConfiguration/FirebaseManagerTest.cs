/*
 * Checks which value FirebaseManager returns when built-in ones compete with those from outside.
 * Outside values come from remote-configuration.json in the settings folder or from a bound
 * IRemoteConfig, and are picked up while ticks run, so the tests change the source and then play
 * on. What can't be read must leave the built-in value or drop the bad entry. The last test covers
 * the event log instead.
 */
using System.Text.Json;

namespace Quenvell.Tests;

public sealed class FirebaseManagerTest
{
    /// <summary>
    /// The built-in value is 120, so the tests can tell by 60 or 5 that a value from outside has
    /// arrived.
    /// </summary>
    private const string Wait = FirebaseRemoteConfigKeys.MinWaitTimeForOfflineReward;

    [Fact]
    public void Every_built_in_value_is_read_as_its_readers_want_it()
    {
        using var game = new PlayedGame();
        var values = game.Get<FirebaseManager>();
        var keys = game.Get<FirebaseRemoteConfigDefaults>().Retrieve().Keys.ToHashSet();
        // Adding or removing a built-in value means changing this count too.
        Assert.Equal(43, keys.Count);

        Assert.Equal(120, values.GetIntValue(Wait));
        Assert.Equal(ApplicationUtils.Version, values.GetStringValue(FirebaseRemoteConfigKeys.AndroidGameVersion));
        Assert.Equal(ApplicationUtils.Version, values.GetStringValue(FirebaseRemoteConfigKeys.IosGameVersion));
        // Counts only rows with resources, so a row that parses but loses its content shows up as
        // a missing one.
        Assert.Equal(7, values.GetJsonObject<EquationJsonObject>(FirebaseRemoteConfigKeys.Equations)!.Equations.Count(row => row.Resource!.Count > 0));
        Assert.Equal(
            66, values.GetJsonObject<MissionRewardsJsonObject>(FirebaseRemoteConfigKeys.MissionRewards)!.MissionRewards.Count(row => row.Resource!.Count > 0));
        Assert.Equal(
            [CallToActionTypeEnum.ClaimResource, CallToActionTypeEnum.OpenURL],
            values.GetJsonObject<MailJsonObject>(FirebaseRemoteConfigKeys.Mails)!.Mails.Select(mail => mail.CallToActionType));

        var tasks = keys.Where(key => key.EndsWith("_daily_task", StringComparison.Ordinal)).ToList();
        // The 21 is the sum over all daily task keys, not a number for each.
        Assert.Equal(21, tasks.Sum(key => values.GetJsonObject<TaskJsonObject>(key)!.Tasks.Count(task => task.Rewards!.Count > 0)));

        // The keys are enum names in lower case. Names without a built-in value drop out here, so
        // the count of 28 below guards against losing one unnoticed.
        var rewards = Enum.GetNames<DailyRewardDaysEnum>().Concat(Enum.GetNames<QuestTypeEnum>()).Concat(Enum.GetNames<VantorNumberEnum>())
            .Select(name => name.ToLowerInvariant()).Where(keys.Contains).ToList();
        Assert.Equal(7 + 15 + 6, rewards.Count);
        Assert.All(rewards, key => Assert.NotEmpty(values.GetJsonObject<Dictionary<ResourceTypeEnum, double>>(key)!));
    }

    [Fact]
    public void Values_from_outside_hold_as_far_as_they_can_be_read()
    {
        using var game = new PlayedGame();
        var file = Path.Combine(game.Host.Folders.Settings, "remote-configuration.json");
        File.WriteAllText(file, """
            {
              "min_wait_time_for_offline_reward": "60",
              "quest_equations": { "Quark": 1, "Unobtainium": 5, "7": 2 },
              "quest_healing": "{ \"Carbon12\": 3 }",
              "equations": "",
              "mails": [ "not", "letters" ]
            }
            """);
        var values = game.Get<FirebaseManager>();
        // All values come from the same file, so once this one reads 60 the others can be checked
        // as well.
        game.PlayUntil(() => values.GetIntValue(Wait) == 60, mostTicks: 2 * GameTime.TicksPerSecond);

        // Unobtainium names no resource and is dropped, while "7" is read as the number of an enum
        // member, Hydrogen.
        Assert.Equal(
            [new(ResourceTypeEnum.Quark, 1), new(ResourceTypeEnum.Hydrogen, 2)],
            values.GetJsonObject<Dictionary<ResourceTypeEnum, double>>("quest_equations")!);
        // This value is a string that itself holds JSON, and is parsed like a plain object.
        Assert.Equal(3, values.GetJsonObject<Dictionary<ResourceTypeEnum, int>>("quest_healing")![ResourceTypeEnum.Carbon12]);
        Assert.Null(values.GetJsonObject<EquationJsonObject>(FirebaseRemoteConfigKeys.Equations));
        // Plain strings can't be read as mails, so the two built-in ones hold.
        Assert.Equal(2, values.GetJsonObject<MailJsonObject>(FirebaseRemoteConfigKeys.Mails)!.Mails.Count);

        // Without the file, the built-in value must return while the game runs.
        File.Delete(file);
        game.PlayUntil(() => values.GetIntValue(Wait) == 120, mostTicks: 2 * GameTime.TicksPerSecond);
    }

    /// <summary>
    /// The null sits one level deeper from case to case: the value, the list, a row, a field of a
    /// row. The last case hides a null row in JSON inside a string.
    /// </summary>
    [Theory]
    [InlineData("{ \"equations\": null }")]
    [InlineData("{ \"equations\": { \"Equations\": null } }")]
    [InlineData("{ \"equations\": { \"Equations\": [ null ] } }")]
    [InlineData("{ \"equations\": { \"Equations\": [ { \"Id\": null } ] } }")]
    [InlineData("{ \"equations\": \"{ \\\"Equations\\\": [ null ] }\" }")]
    public void Where_something_is_missing_the_built_in_value_holds(string text)
    {
        using var game = new PlayedGame();
        File.WriteAllText(Path.Combine(game.Host.Folders.Settings, "remote-configuration.json"), text);
        // The result must stay as it was, so there is no change to wait for. Two seconds are what
        // the test above allows for reading the file.
        game.Play(2);
        Assert.Equal(7, game.Get<FirebaseManager>().GetJsonObject<EquationJsonObject>(FirebaseRemoteConfigKeys.Equations)!.Equations.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_game_starts_without_the_service_and_gets_its_values_later(bool hangs)
    {
        var service = new BrokenRemoteConfig { Hangs = hangs };
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(service)));
        var ready = game.Listen<FirebaseInitializationSignal>();
        // The signal must come even if Fetch never completes, so the start may not wait for it
        // without a limit.
        game.PlayUntil(() => ready.Count > 0, mostTicks: 5 * GameTime.TicksPerSecond);
        Assert.Equal(120, game.Get<FirebaseManager>().GetIntValue(Wait));

        service.Works = true;
        game.PlayUntil(() => game.Get<FirebaseManager>().GetIntValue(Wait) == 5, mostTicks: 5 * GameTime.TicksPerSecond);
        // Values that arrive late must not announce the initialization a second time.
        Assert.Single(ready);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Events_are_written_down_only_when_wanted(bool wanted)
    {
        using var game = new PlayedGame(new TestBindings(bind => bind.Given(new FirebaseManager.Settings { LogsEvents = wanted })));
        game.Fire(new IntroCompletionSignal());
        var file = Path.Combine(game.Host.Folders.Settings, "events.log");
        // The file may be missing when nothing is logged, so its existence is checked before it is
        // read.
        Assert.Equal(wanted, File.Exists(file) && File.ReadAllText(file).EndsWith(" intro_completion\n", StringComparison.Ordinal));
    }

    private sealed class BrokenRemoteConfig : IRemoteConfig
    {
        public bool Hangs { get; init; }

        public bool Works { get; set; }

        /// <summary>
        /// Stays false even once the service works, so the manager has to fetch again without being
        /// told of news.
        /// </summary>
        public bool HasNews => false;

        public Task<Dictionary<string, JsonElement>> Fetch()
        {
            if (Works) return Task.FromResult(new Dictionary<string, JsonElement> { [Wait] = JsonSerializer.SerializeToElement(5) });
            // A task whose source is never completed stays pending forever, which plays the
            // hanging service. Otherwise the exception leaves the call itself and not a faulted
            // task.
            return Hangs ? new TaskCompletionSource<Dictionary<string, JsonElement>>().Task : throw new HttpRequestException("Nobody there.");
        }
    }
}
