namespace Quenvell.Game;

/// <summary>Tells the player over everything else while his progress can't be saved, until it can.</summary>
public sealed class SaveTroubleNotice(SaveManager saveManager, Scenes scenes, Waits waits) : ITickable
{
    public const string Scene = "SaveTrouble";

    private bool _isShown;

    public void Tick()
    {
        if (saveManager.Trouble is not null == _isShown) return;
        _isShown = !_isShown;
        if (_isShown) waits.Start(() => scenes.Load(Scene));
        else scenes.Unload(Scene);
    }
}
