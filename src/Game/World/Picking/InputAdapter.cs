namespace Quenvell.Game;

/// <summary>Passes clicks to the world.</summary>
public sealed class InputAdapter(ECSManagerSystem world)
{
    internal const float RayLength = 1000;

    /// <summary>Selects the first object that the ray hits.</summary>
    public void SelectObject(Ray ray) =>
        world.StartScenario(new Scenario((SystemTypeEnum.InputPickerSystem, new InputPickerSystemParameters { Ray = ray, RayLength = RayLength })));
}
