/*
 * Write side of the mapping that IRaceSpecificResourceModelGetter exposes, by race and then
 * neutral id.
 */
using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Model.Resources.RaceSpecific;

public interface IRaceSpecificResourceModelSetter
{
    void SetMapping(Dictionary<Race, Dictionary<string, string>> mapping);
}
