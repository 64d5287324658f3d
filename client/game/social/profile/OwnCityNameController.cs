using Tessary.Api.Services;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Profile;

public sealed class OwnCityNameController(IOwnPlayerModelSetters setters, IOwnPlayerModelDataProvider ownPlayer) : QuorController
{
    /// <summary>Shows the new name at once, and the old one again if the server refuses it.</summary>
    public void SetCityName(string newCityName)
    {
        if (ownPlayer.CityName is not { } before || newCityName == before)
            return;
        setters.SetCityName(newCityName);
        SendOrTakeBack(new RequestPlayerProfileServiceSetCityName(newCityName), () =>
        {
            if (ownPlayer.CityName == newCityName)
                setters.SetCityName(before);
        });
    }
}
