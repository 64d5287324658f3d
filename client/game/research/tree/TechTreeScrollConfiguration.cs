namespace Tessary.Client.Game.Research.Tree;

/// <param name="ModifierInPercent">How far from the left edge the target stops, as a fraction of the view's width.</param>
public sealed record TechTreeScrollConfiguration(float ModifierInPercent, bool IsAnimated)
{
    public static readonly TechTreeScrollConfiguration TECHNOLOGY_ANIMATED_CONFIG = new(0.25f, true);
    public static readonly TechTreeScrollConfiguration TECHNOLOGY_CONFIG = new(0.25f, false);
    public static readonly TechTreeScrollConfiguration SECTION_ANIMATED_CONFIG = new(0.1f, true);
    public static readonly TechTreeScrollConfiguration SECTION_CONFIG = new(0.1f, false);
}
