namespace Quenvell.Tests;

public sealed class PlayerArrowTest
{
    [Fact]
    public void The_arrow_lies_on_no_field_on_the_way_to_its_goal()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Play(1); // Until the way is found.
        var mark = game.Get<PlayerArrowMark>();
        var fields = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP);
        var seen = 0;
        foreach (var field in fields.Take(8))
        {
            // The arrow would lie in the middle of the field.
            var way = Vector3.Normalize(game.Get<GuidedWay>().Goal!.Value.Place.Flat() - field.Place);
            player.FlyTo(field.Place - way * 20);
            game.Play(2);
            if (mark.Place is not { } place) continue;
            seen++;
            Assert.DoesNotContain(fields, other => Flat(other.Place, place) < other.Radius && Flat(other.Place, mark.Goal) > other.Radius);
        }

        Assert.True(seen > 3, $"{seen}");
    }

    [Fact]
    public void The_arrow_lies_beyond_a_singularity_on_its_way_and_is_hidden_at_the_card_of_its_goal()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        game.Pay(ResourceTypeEnum.Quark, 100);
        var mark = game.Get<PlayerArrowMark>();
        game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = new Vector3(120, 0, 0) });
        player.FlyTo(new Vector3(-28, 0, 0));
        game.Play(2);
        Assert.InRange(mark.Place!.Value.X, 30, 60);

        game.Fire(new SetPlayerArrowDirectionSignal());
        game.Play(2);
        player.FlyTo(game.Get<GuidedWay>().Goal!.Value.Rest!.Value);
        game.Play(2);
        Assert.True(game.Get<OpenBillboards>().AreAnyOpen);
        Assert.Null(mark.Place);
    }

    [Fact]
    public void The_arrow_never_leaves_the_picture_to_avoid_a_field()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([QuestTypeEnum.quest_halvik_vantor_six_number], MissionIDTypeEnum.Quest002Mission01));
        var game = player.Game;
        game.Load(SceneTypeEnum.UI);
        var mark = game.Get<PlayerArrowMark>();
        var screen = new Box(Vector2.Zero, game.Get<Stage>().Screen);
        var seen = 0;
        foreach (var field in game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).Take(8))
        {
            var down = -CameraGround.Ahead; // There is least room below the pilot.
            game.Fire(new SetPlayerArrowDirectionSignal { IsCustomDirection = true, TargetPoint = field.Place + 400 * down });
            player.FlyTo(field.Place - (field.Radius + 10) * down);
            game.Play(2);
            if (mark.Area is not { } area) continue;
            seen++;
            Assert.True(WayAround.IsInside(screen, area), $"{area}");
        }

        Assert.True(seen > 3, $"{seen}");
    }

    [Fact]
    public void During_a_lesson_it_only_leads_home_with_a_full_storage()
    {
        using var player = new PlayerInWorld(BegunStory.NewGame([]));
        var game = player.Game;
        var aim = player.Game.Get<PlayerArrowAim>();
        player.FlyTo(new Vector3(100, 0, 0));
        game.Play(1);
        game.Get<TutorialManager>().IsTutorialStarted = true;
        Assert.False(aim.IsDue);
        game.FillStorage();
        game.Play(1);
        Assert.Equal((true, Vector3.Zero), (aim.IsDue, aim.Goal));
    }

    private static float Flat(Vector3 one, Vector3 other) => Vector3.Distance(one.Flat(), other.Flat());
}
