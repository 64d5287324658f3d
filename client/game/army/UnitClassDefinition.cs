namespace Tessary.Client.Game.Army;

public sealed class UnitClassDefinition
{
    public string IconPath { get; set; } = "";

    /// <summary>The colour of the badge behind the icon.</summary>
    public Color Color { get; set; }
}
