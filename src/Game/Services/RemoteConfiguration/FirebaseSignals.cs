namespace Quenvell.Game;

/// <summary>Remote values can be read, or are known to be out of reach.</summary>
public sealed class FirebaseInitializationSignal;

/// <summary>Asks for the save files to be uploaded.</summary>
public sealed class SaveDataFirestoreSenderSignal;

/// <summary>The upload of the save files is over; complete if all of them arrived.</summary>
public readonly record struct SaveDataUploadedSignal(bool IsComplete);
