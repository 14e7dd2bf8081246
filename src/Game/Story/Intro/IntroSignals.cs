namespace Quenvell.Game;

/// <summary>The player has seen the intro to its end.</summary>
public sealed class IntroCompletionSignal;

/// <summary>There is no intro to be shown.</summary>
public sealed class IntroSkipSignal;

/// <summary>The intro begins and wants its music.</summary>
public sealed class AudioBackgroundIntroSignal;
