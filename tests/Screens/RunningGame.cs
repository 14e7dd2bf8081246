namespace Quenvell.Screens;

/// <summary>Opens the game in its first layer, without the title.</summary>
internal sealed class RunningGame(SceneSwitcher scenes, SubSceneManager subScenes)
{
    public async Task Open(bool withInterface = false)
    {
        await scenes.Load(SceneTypeEnum.Game);
        if (withInterface) await scenes.Load(SceneTypeEnum.UI);
        await subScenes.LoadSceneAsync();
    }
}
