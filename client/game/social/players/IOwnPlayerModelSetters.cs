/*
 * Changes the signed-in player's data, separately from the interface that reads it.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.Players;

/// <summary>Every method fires <see cref="PlayerModelUpdatedSignal"/>.</summary>
public interface IOwnPlayerModelSetters
{
    /// <summary>
    /// OwnPlayerModel fires no signal when this is set.
    /// </summary>
    bool IsNameChangeable { get; set; }

    void SetUserData(CityUserDataVO user);

    void SetTechnologySection(int index);

    void SetUserName(string name);

    void SetRank(RankingVO ranking);

    void SetPortrait(string portraitId);

    void SetCityName(string name);
}
