/*
 * Plays a game, removes the beginning from its quest file during a restart, and checks that the
 * game starts anew with the old file kept beside it.
 */
using System.Text.Json.Nodes;

namespace Quenvell.Tests;

public sealed class OldBeginningsTest
{
    [Fact]
    public void A_game_from_before_the_quests_is_set_aside_once()
    {
        using var game = new PlayedGame();
        game.Pay(ResourceTypeEnum.Quark, 70);
        var quests = Path.Combine(game.Host.Folders.Saves, game.Get<SaveManager>().GetFileName(SaveFileEnum.Quests));
        game.Restart();
        Assert.Equal(70, game.Owned(ResourceTypeEnum.Quark));

        game.Restart(meanwhile: () =>
        {
            var saved = JsonNode.Parse(File.ReadAllText(quests))!.AsObject();
            // The checksum goes too, since it belongs to the text before the edit.
            Assert.True(saved.Remove("QuestManager_beginning") && saved.Remove("checksum"));
            File.WriteAllText(quests, saved.ToJsonString());
        });
        Assert.Equal(0, game.Owned(ResourceTypeEnum.Quark));
        Assert.True(File.Exists(quests + ".old"));
        Assert.Contains(game.Log.Warnings, static warning => warning.Contains("set aside", StringComparison.Ordinal));

        // The new game must last: these 5 quarks would be gone if the next start set it aside
        // again.
        game.Pay(ResourceTypeEnum.Quark, 5);
        game.Restart();
        Assert.Equal(5, game.Owned(ResourceTypeEnum.Quark));
    }
}
