namespace Tessary.Client.Game.Model.Army;

public interface IUnitConfigDataProvider
{
    /// <summary>The null configuration, whose name is empty, if there is none.</summary>
    IUnitConfig GetUnitConfigByBaseName(string baseName, int level);
}
