namespace Corvamere.Engine;

/// <summary>Called once, after every service has been built.</summary>
public interface IInitializable
{
    void Initialize();
}

/// <summary>Called every tick, in the order of the installers.</summary>
public interface ITickable
{
    void Tick();
}

/// <summary>Tells the container what a feature is made of.</summary>
public interface IBindsInstaller
{
    void Binds(Bindings bind);
}

/// <summary>Declares the signals that a feature owns.</summary>
public interface IDeclareSignalsInstaller
{
    void DeclareSignals(SignalBus signals);
}
