namespace Quenvell.Game;

/// <summary>Brings clicks into the world.</summary>
public sealed class InputAdapter(ECSManagerSystem world)
{
    internal const float RayLength = 1000;

    /// <summary>Picks the first thing that the ray meets.</summary>
    public void SelectObject(Ray ray) =>
        world.StartScenario(new Scenario((SystemTypeEnum.InputPickerSystem, new InputPickerSystemParameters { Ray = ray, RayLength = RayLength })));
}
