/*
 * Supplies information about the relics as a list of IRelicsInfo entries.
 */
namespace Tessary.Client.Game.Model.Resources.Infos;

public interface IRelicInfoDataProvider
{
    List<IRelicsInfo> GetRelicsInfo();
}
