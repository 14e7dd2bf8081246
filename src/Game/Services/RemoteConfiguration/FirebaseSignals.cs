namespace Quenvell.Game;

/// <summary>The first fetch of the remote values is over, successful or not.</summary>
public sealed class FirebaseInitializationSignal;

/// <summary>Asks for the save files to be uploaded.</summary>
public sealed class SaveDataFirestoreSenderSignal;
