namespace Quenvell.Game;

/// <summary>Opens the compendium at a page.</summary>
public sealed class CompendiumWindowSignal() : WindowSignal(WindowTypeEnum.CompendiumWindow)
{
    public CompendiumTypeEnum CompendiumTypeEnum;

    public CompendiumSectionTypeEnum CompendiumSectionType;
}

/// <summary>The player turns to a page of the compendium.</summary>
public sealed class BurgerCompendiumSignal
{
    public CompendiumTypeEnum CompendiumTypeEnum;

    public CompendiumSectionTypeEnum CompendiumSectionType;
}
