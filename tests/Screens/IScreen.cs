namespace Quenvell.Screens;

/// <summary>Something to look at. Its bindings are part of the game, and the program finds the screen by its type name.</summary>
public interface IScreen : IBindsInstaller;
