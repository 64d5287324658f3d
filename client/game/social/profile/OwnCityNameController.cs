using Tessary.Api.Services;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Profile;

public sealed class OwnCityNameController(IOwnPlayerModelSetters setters, IOwnPlayerModelDataProvider ownPlayer) : QuorController
{
    /// <summary>Changes the name immediately, and restores the old one if the server does not confirm the change.</summary>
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
