/*
 * Takes the player's own data from the API record and holds whether the name may change.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Players;

public interface IOwnPlayerModelSetters
{
    bool IsNameChangeable { get; set; }

    void SetUserData(CityUserDataVO user);
}
