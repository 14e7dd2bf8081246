namespace Quenvell.Game;

public sealed class RequestInAppReviewSignal;
