namespace Corvamere.Engine;

/// <summary>Called once, after every service has been built.</summary>
public interface IInitializable
{
    void Initialize();
}

/// <summary>Called in every tick, in the order of the installers.</summary>
public interface ITickable
{
    void Tick();
}

/// <summary>Tells the container which services a feature has.</summary>
public interface IBindsInstaller
{
    void Binds(Bindings bind);
}

/// <summary>Declares the signals of a feature.</summary>
public interface IDeclareSignalsInstaller
{
    void DeclareSignals(SignalBus signals);
}
