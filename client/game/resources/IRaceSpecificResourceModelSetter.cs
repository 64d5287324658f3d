/*
 * Accepts the mapping, by race, from neutral ids to that race's own.
 */
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Resources;

public interface IRaceSpecificResourceModelSetter
{
    void SetMapping(Dictionary<Race, Dictionary<string, string>> mapping);
}
