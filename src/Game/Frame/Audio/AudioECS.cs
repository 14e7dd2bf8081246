namespace Quenvell.Game;

/// <summary>A sound at a place in the world.</summary>
public sealed class AudioECS : SceneComponent
{
    [Content] private readonly AudioSource _audioSource = null!;

    public AudioSource AudioSource => _audioSource;
}
