namespace Tessary.Client.Game.Model.Army;

public sealed class UnitClassDefinition
{
    public string IconPath { get; set; } = "";

    /// <summary>Of the badge behind the icon.</summary>
    public Color Color { get; set; }
}
