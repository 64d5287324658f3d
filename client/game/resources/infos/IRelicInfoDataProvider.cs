/*
 * Supplies the rows for the player's relics, with their boost progress.
 */
namespace Tessary.Client.Game.Resources.Infos;

public interface IRelicInfoDataProvider
{
    List<IRelicsInfo> GetRelicsInfo();
}
