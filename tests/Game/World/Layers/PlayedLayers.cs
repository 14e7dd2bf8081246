/*
 * Brings a PlayedGame to a world that tests can look at. A test opens the world once with
 * OpenWorld or OpenGameScene, then calls Show and MoveTo as often as it needs. OpenGameScene, Show
 * and MoveTo end in LetWorldBuild, so their callers find an idle ECS manager, while OpenWorld
 * returns right after its signal.
 */
namespace Quenvell.Tests;

/// <summary>Shows a quantum layer and moves the player over it.</summary>
internal static class PlayedLayers
{
    public static void OpenWorld(this PlayedGame game)
    {
        game.Do(() => game.Get<Waits>().Start(game.Get<SubSceneManager>().LoadSceneAsync));
        game.Tick(2);
        // ParticleFieldTest divides places by this 70 to find their tile, so both numbers must
        // change together.
        game.Fire(new InitializeGridSizeSignal { GridWidth = 70, GridHeight = 70 });
    }

    /// <summary>Starts the scene of the game without the title.</summary>
    public static void OpenGameScene(this PlayedGame game)
    {
        game.Load(SceneTypeEnum.Game);
        game.Do(() => game.Get<Waits>().Start(game.Get<SubSceneManager>().LoadSceneAsync));
        game.PlayUntil(() => game.Get<TilesComponentData>().Tiles.Count > 0);
        game.LetWorldBuild();
    }

    public static void Show(this PlayedGame game, LayerTypeEnum layer)
    {
        game.Fire(GameECSViewSignal.For(layer));
        game.LetWorldBuild();
    }

    public static void MoveTo(this PlayedGame game, Vector2Int tile)
    {
        game.Fire(new ChangeTileSignal { TilePosition = tile });
        game.LetWorldBuild();
    }

    private static void LetWorldBuild(this PlayedGame game)
    {
        game.PlayUntil(() => game.Get<ECSManagerSystem>().IsIdle);
        game.Tick();
    }
}
