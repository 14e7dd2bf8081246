namespace Quenvell.Game;

/// <summary>One of the pictures that follow each other at the end of the story.</summary>
internal interface IEndingShot
{
    Look Look { get; }

    /// <summary>Layers of the world that are seen in it, one bit each.</summary>
    uint Layers { get; }

    /// <summary>Looks at what there is now.</summary>
    void Begin();

    /// <param name="camera">Its field of view is free.</param>
    /// <param name="rig">Carries it.</param>
    /// <param name="seconds">Since the shot began.</param>
    void Aim(Camera camera, CameraRig rig, float seconds);

    void Draw(Frame frame, float seconds);

    void End();
}
