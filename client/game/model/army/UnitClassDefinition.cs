namespace Tessary.Client.Game.Model.Army;

public sealed class UnitClassDefinition
{
    public string IconPath { get; set; } = "";
}
