namespace Quenvell.Screens;

/// <summary>Something to look at. What it binds runs inside the game; the program finds it by its type.</summary>
public interface IScreen : IBindsInstaller;
